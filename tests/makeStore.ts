import { savedState } from '@/platform/storage/savedState';
import { configureStore } from '@/store/configureStore';

/** The app's store as at a first start. */
export function makeStore() {
  savedState.removeItem('root');
  return configureStore().store;
}
