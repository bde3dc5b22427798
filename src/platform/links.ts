import { Linking } from 'react-native';
import type { Links } from './contracts';

export const links: Links = { open: address => Linking.openURL(address) };
