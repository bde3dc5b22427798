/** Set by `app.config.ts`: an import of package.json would put the whole file into the first download. */
export const version = process.env.EXPO_PUBLIC_VERSION ?? '';
