import { device } from '../system/device';

const PHONES = ['iPhone 12', 'iPhone 12 mini', 'iPhone 12 Pro', 'iPhone 12 Pro Max'];

/** Always false in a development build, whatever phone it runs on. */
export const isNewPhoneWithNotch = () => !__DEV__ && PHONES.includes(device.modelName);
