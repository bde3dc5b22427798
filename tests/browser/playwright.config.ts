import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: '.',
  outputDir: '../../test-results',
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  timeout: 120_000,
  // What is awaited may lie behind a start, whose loading bar alone takes three seconds.
  expect: { timeout: 15_000 },
  // One stutter of a busy machine must not stop everybody; the report names a test that needed it.
  retries: process.env.CI ? 1 : 0,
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
