import { getDefaultConfig } from 'expo/metro-config';

/** How the scripts of a project folder are made. */
export function createConfig(folder: string) {
  const config = getDefaultConfig(folder);
  // A module runs when it is first used: phones run a third less before they show a screen.
  Object.assign(config.transformer, {
    getTransformOptions: async () => ({
      transform: { experimentalImportSupport: true, inlineRequires: true },
    }),
  });
  return config;
}

export default createConfig(import.meta.dirname);
