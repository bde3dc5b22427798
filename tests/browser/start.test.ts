import type { Page } from '@playwright/test';
import { expect, test } from './app.ts';

const at = (path: string) => (url: URL) => url.pathname === path;
const AUTH = at('/Authentication/Auth');
const HOME = at('/Main/Home/Home');

/** The app asks its own page whether there is a connection. */
const cutConnection = (page: Page) =>
  page.route('**/*', route => {
    const isPage = ['document', 'script'].includes(route.request().resourceType());
    return isPage ? route.continue() : route.abort('internetdisconnected');
  });

test('a first start shows the company, and leads to the way in', async ({ openApp, page }) => {
  const errors: string[] = [];
  const pictures = new Set<string>();
  page.on('pageerror', error => errors.push(error.message));
  page.on('request', request => {
    if (request.url().includes('/loading-screen/')) pictures.add(request.url());
  });
  await openApp();
  await expect(page).toHaveURL(/\/Loader$/);
  await page.waitForURL(AUTH);
  expect(pictures.size).toBe(6);
  expect(errors).toEqual([]);
});

test('a player who has been here before comes home', async ({ signIn, openApp, page }) => {
  await signIn();
  await openApp();
  await page.waitForURL(HOME);
});

test('a player whose address is not confirmed yet is asked to', async ({ signIn, openApp, page }) => {
  await signIn('unconfirmed@demo.example');
  const scripts: string[] = [];
  page.on('request', request => scripts.push(request.url()));
  await openApp();
  await expect(page).toHaveURL(/\/Loader$/);
  // The page is fetched before the loading screen ends, which shows for three seconds.
  await expect.poll(() => scripts.join(), { timeout: 2_000 }).toContain('/AuthNavigator');
  await page.waitForURL(at('/Authentication/EmailConfirmation'));
});

test.describe('a server', () => {
  test('that answers with something else stops nothing', async ({ demo, signIn, openApp, page }) => {
    await signIn();
    demo.setFaults([
      { path: '/api/Players/me' },
      { path: '/api/Configurations', body: [{ id: 2, data: 'tru' }, null, 7] },
      { path: '/api', body: [null, 'x', { id: {} }] },
      { path: '/app/customization/colors.json', body: 'none' },
    ]);
    await openApp();
    await page.waitForURL(HOME);
  });

  test('that refuses everything stops nothing', async ({ demo, openApp, page }) => {
    demo.setFaults([{ path: '/a', status: 500 }]);
    await openApp();
    await page.waitForURL(AUTH);
  });

  test('that is slow is waited for', async ({ demo, signIn, openApp, page }) => {
    await signIn();
    demo.setFaults([{ path: '/api/Players/me', delay: 5_000 }]);
    await openApp();
    await page.waitForTimeout(4_000);
    await expect(page).toHaveURL(/\/Loader$/);
    await page.waitForURL(HOME);
  });

  test('that accepts and never answers is not waited for for ever', async ({ demo, openApp, page }) => {
    demo.setFaults([{ path: '/a', delay: 600_000 }]);
    await openApp();
    await expect(page).toHaveURL(/\/Loader$/);
    await page.waitForTimeout(1_000);
    await page.clock.fastForward(15_000);
    await expect(page).toHaveURL(/\/Loader$/);
    await page.clock.fastForward(5_000);
    await page.waitForURL(AUTH, { waitUntil: 'commit' });
  });
});

test.describe('without a connection', () => {
  test('a new player waits for one, and goes on by a press', async ({ openApp, page }) => {
    await cutConnection(page);
    await openApp();
    await expect(page.getByText('You are offline')).toBeVisible();
    const button = page.getByRole('button', { name: 'Try Again' });
    await button.click();
    // Long enough for the press to have been tried.
    await page.waitForTimeout(1_000);
    await expect(page.getByText('You are offline')).toBeVisible();
    await page.unrouteAll();
    await button.click();
    await page.waitForURL(AUTH);
  });

  test('an active player plays on with what was saved', async ({ signIn, openApp, page }) => {
    await signIn();
    await cutConnection(page);
    await openApp();
    await page.waitForURL(HOME);
  });
});
