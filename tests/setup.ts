/** A test runs no build: it takes the values that one has by default. */
jest.mock('@/platform/buildSettings', () => ({
  buildSettings: jest.requireActual('../app.config').default.extra.settings,
}));

export {};
