/** The browser's first preferred language, "fr-FR"; empty when it tells none. */
export const getLocale = (): string =>
  (navigator.languages?.[0] || navigator.language || '').replace('_', '-');
