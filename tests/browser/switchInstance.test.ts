import { expect, test } from './app.ts';
import { openFlow } from './openFlow.ts';

test('a player whose code is refused stays; an accepted one leads to the other company', async ({
  openApp,
  page,
  signIn,
}) => {
  await signIn();
  await openApp();
  await page.waitForURL(/\/Home$/);
  await openFlow(page, 'SwitchInstance');
  const code = page.getByRole('textbox', { name: 'Enter your activation code here' });
  await expect(code).toBeFocused();
  await page.keyboard.type('nobody');
  await expect(page.getByRole('alert')).toHaveText('This code is invalid');
  await expect(code).toBeFocused();
  await page.keyboard.insertText(' valley ');
  await page.waitForURL(/\/Authentication\/Auth$/);
});
