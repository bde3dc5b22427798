import {
  unstableBeforeAssetSerializationDebugIdPlugin as addDebugId,
  withSentryExcludeServerOnlyResolver as withoutServerCode,
  withSentryFeedbackResolver,
  withSentryResolver,
} from '@sentry/react-native/metro.js';
import { getDefaultConfig } from 'expo/metro-config';

/** How the scripts of a project folder are made. */
export function createConfig(folder: string) {
  // Crash reports name their script by an id, with which its source map is found.
  const base = getDefaultConfig(folder, { unstable_beforeAssetSerializationPlugins: [addDebugId] });
  // The crash reporter's screen recording and feedback form are never used.
  const config = withoutServerCode(withSentryFeedbackResolver(withSentryResolver(base, false), false));
  // A module runs when it is first used: phones run a third less before they show a screen.
  Object.assign(config.transformer ?? {}, {
    getTransformOptions: async () => ({
      transform: { experimentalImportSupport: true, inlineRequires: true },
    }),
  });
  return config;
}

export default createConfig(import.meta.dirname);
