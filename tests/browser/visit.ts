import type { Page } from '@playwright/test';
import { DEMO_PASSWORD } from '../../demo-instance/company/world.ts';
import type { DemoInstance } from '../../demo-instance/server.ts';
import { savePlayer } from './savedState.ts';

/** A page of the demo company's own host. */
export const addressOf = ({ port }: DemoInstance) => `http://startcorvale.localhost:${port}/`;

/** Signs a player in before the app is opened, as an earlier visit has done. */
export async function signInEarlier(page: Page, demo: DemoInstance, email = 'ana.moreau@demo.example') {
  const reply = await page.request.post(`http://localhost:${demo.port}/api/Players/loginPlayer`, {
    data: { email, password: DEMO_PASSWORD },
  });
  const { user, token } = await reply.json();
  await page.goto(`${addressOf(demo)}api/`);
  await savePlayer(page, { id: user.id, status: user.status, token: token.id });
}
