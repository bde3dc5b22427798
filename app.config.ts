import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

const config: ExpoConfig = { name: 'Velmora', slug: 'velmora', version };
export default config;
