import { useSyncExternalStore } from 'react';
import { AppState, StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { InsetsProvider } from '@/platform/display/insets';
import { device } from '@/platform/system/device';
import { pageGuard } from '@/platform/system/pageGuard';
import { scriptUpdates } from '@/platform/system/scriptUpdates';
import { finishQueue } from '@/store/actions/offlineQueue';
import { configureStore } from '@/store/configureStore';
import { hasWaitingWrites } from '@/store/results';
import { App } from './App';

const { store, persistor } = configureStore();

// The system may end an app that is not shown: what was played last must be saved by then.
AppState.addEventListener('change', state => {
  if (state !== 'active') persistor.flush();
});
// Answers still arrive then: what the server has taken must not be sent again at the next start.
store.subscribe(() => {
  if (AppState.currentState === 'background') persistor.flush();
});
// In a browser the queue ends with the page.
pageGuard.hold(() => hasWaitingWrites(store.getState()));
// What was played before a new version came out has to arrive first, and whoever has just signed in stays so.
scriptUpdates.beforeRenewal(async () => {
  await store.dispatch(finishQueue);
  await persistor.flush();
  return !hasWaitingWrites(store.getState());
});

/** Draws nothing until the saved state is back. */
export function VelmApp() {
  const isRestored = useSyncExternalStore(persistor.subscribe, persistor.isRestored);
  if (!isRestored) return null;
  return (
    <Provider store={store}>
      <StatusBar hidden={device.os === 'ios'} />
      <InsetsProvider>
        <App />
      </InsetsProvider>
    </Provider>
  );
}
