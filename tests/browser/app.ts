import { test as base, type Page } from '@playwright/test';
import { type DemoInstance, startDemoInstance } from '../../demo-instance/server.ts';

interface Fixtures {
  demo: DemoInstance;
  /** Opens the app as a player does, on a page of the demo company's own host. */
  openApp: () => Promise<Page>;
}

/** Each worker has a demo company of its own, put back to its start before every test. */
export const test = base.extend<Fixtures, { instance: DemoInstance }>({
  instance: [
    async ({}, use) => {
      const instance = await startDemoInstance({ webApp: process.env.WEB_APP });
      await use(instance);
      await instance.close();
    },
    { scope: 'worker' },
  ],
  demo: async ({ instance }, use) => {
    instance.reset();
    await use(instance);
  },
  openApp: async ({ page, demo }, use) => {
    await use(async () => {
      // Time can be moved forward from here on: page.clock.fastForward('01:00').
      await page.clock.install();
      await page.goto(`http://startcorvale.localhost:${demo.port}/`);
      return page;
    });
  },
});

export { expect } from '@playwright/test';
