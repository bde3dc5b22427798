import { Linking } from 'react-native';
import type { Links } from '../contracts';

export const links: Links = {
  open: address => Linking.openURL(address),
  launchAddress: async () => (await Linking.getInitialURL()) ?? '',
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
