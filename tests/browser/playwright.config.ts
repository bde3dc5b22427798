import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: '.',
  outputDir: '../../test-results',
  fullyParallel: true,
  // For what hangs only: a busy machine takes ten times as long as a free one.
  timeout: 300_000,
  expect: { timeout: 60_000 },
  // One stutter of a busy machine must not stop everybody; the report names a test that needed it.
  retries: 1,
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-US',
    screenshot: 'only-on-failure',
    trace: 'off',
    launchOptions: { executablePath: process.env.CHROMIUM_PATH },
  },
});
