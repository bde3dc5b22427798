/** The browser's own modules run as they are; only the build is missing. */
jest.mock('@/platform/config/buildSettings', () =>
  jest.requireActual('@/platform/config/__mocks__/buildSettings'),
);
// Nor can a test fetch a part of the app: the phones' table has the same texts at once.
jest.mock('@/i18n/languages.generated', () => jest.requireActual('@/i18n/languages.generated.ts'));
jest.mock('@/platform/media/Lottie', () => jest.requireActual('@/platform/media/__mocks__/Lottie'));

// For what hangs only: on a new or a busy machine the first tests wait for the toolkit to be translated.
jest.setTimeout(120_000);

export {};
