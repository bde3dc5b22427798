/** The browser's own modules run as they are; only the build is missing. */
jest.mock('@/platform/buildSettings', () => jest.requireActual('@/platform/__mocks__/buildSettings'));

export {};
