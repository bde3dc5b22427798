import { expect, test } from './app.ts';

test('the app starts and shows its first screen without an error', async ({ openApp, page }) => {
  const errors: string[] = [];
  page.on('pageerror', error => errors.push(error.message));
  await openApp();
  await expect(page.getByText('Loader')).toBeVisible();
  expect(new URL(page.url()).pathname).toBe('/Loader');
  expect(errors).toEqual([]);
});
