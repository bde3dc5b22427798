import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import type { BuildSettings } from './src/platform/contracts';

/** Each value of a build can be set with an environment variable: VELMORA_INSTANCE_ID, VELMORA_API_ORIGIN … */
const setting = (name: string, fallback = '') => process.env[`VELMORA_${name}`] ?? fallback;

const APPLICATION_IDS = {
  production: 'com.velmora.app',
  beta: 'com.velmora.check',
  test: 'com.velmora.test',
};

const settings: BuildSettings = {
  INSTANCE_ID: setting('INSTANCE_ID', 'container'),
  SENDER_ID: setting('SENDER_ID'),
  API_ORIGIN: setting('API_ORIGIN', 'https://{instance}.velmora.example'),
  WEB_ORIGIN: setting('WEB_ORIGIN', 'https://{instance}.velmora.example'),
  IMAGE_ORIGIN: setting('IMAGE_ORIGIN', 'https://{instance}.images.velmora.example'),
  STORAGE_ORIGIN: setting('STORAGE_ORIGIN', 'https://{instance}.storage.velmora.example'),
  CENTRAL_ORIGIN: setting('CENTRAL_ORIGIN', 'https://central.velmora.example'),
  PROBE_URL: setting('PROBE_URL'),
  CRASH_REPORT_DSN: setting('CRASH_REPORT_DSN'),
  ANALYTICS_TOKEN: setting('ANALYTICS_TOKEN'),
  ANALYTICS_TEST_TOKEN: setting('ANALYTICS_TEST_TOKEN'),
  SUPPORT_ADDRESS: setting('SUPPORT_ADDRESS', 'support@velmora.example'),
  TEST_REFERRERS: setting('TEST_REFERRERS', 'https://test.velmora.example/app'),
  BETA_REFERRER: setting('BETA_REFERRER', 'https://check.velmora.example/app'),
};

// The browser's script gets its values from here, without the library that phones read them with.
process.env.EXPO_PUBLIC_BUILD_SETTINGS = JSON.stringify(settings);

const config: ExpoConfig = {
  name: 'Velmora',
  slug: 'velmora',
  version,
  orientation: 'portrait',
  ios: { bundleIdentifier: APPLICATION_IDS.production },
  android: { package: APPLICATION_IDS.production },
  extra: { settings },
};
export default config;
