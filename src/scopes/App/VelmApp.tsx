import { useSyncExternalStore } from 'react';
import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { device } from '@/platform/device';
import { configureStore } from '@/store/configureStore';
import { App } from './App';

const { store, persistor } = configureStore();

/** Draws nothing until the saved state is back. */
export function VelmApp() {
  const isRestored = useSyncExternalStore(persistor.subscribe, persistor.isRestored);
  if (!isRestored) return null;
  return (
    <Provider store={store}>
      <StatusBar hidden={device.os === 'ios'} />
      <App />
    </Provider>
  );
}
