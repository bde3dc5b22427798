import { persistStorage } from '@/platform/storage/persistStorage';
import { configureStore } from '@/store/configureStore';

/** The app's store as at a first start. */
export function makeStore() {
  persistStorage.removeItem('root');
  return configureStore().store;
}
