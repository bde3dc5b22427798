import { getDefaultConfig } from 'expo/metro-config';

const config = getDefaultConfig(import.meta.dirname);

// A module runs when it is first used: phones run a third less before they show a screen.
Object.assign(config.transformer, {
  getTransformOptions: async () => ({ transform: { experimentalImportSupport: true, inlineRequires: true } }),
});

export default config;
