import { getSentryExpoConfig } from '@sentry/react-native/metro.js';

/** How the scripts of a project folder are made. */
export function createConfig(folder: string) {
  // The crash reporter's screen recording and feedback form are never used.
  const config = getSentryExpoConfig(folder, { includeWebReplay: false, includeWebFeedback: false });
  // A module runs when it is first used: phones run a third less before they show a screen.
  Object.assign(config.transformer ?? {}, {
    getTransformOptions: async () => ({
      transform: { experimentalImportSupport: true, inlineRequires: true },
    }),
  });
  return config;
}

export default createConfig(import.meta.dirname);
