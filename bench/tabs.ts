import type { Page } from '@playwright/test';
import { milliseconds, summary } from './figures.ts';
import type { Stage } from './stage.ts';
import { SLOWDOWN } from './watch.ts';

const ROUNDS = 5;

/** The tabs in their order, each with a text that only its saved data bring. */
const TABS = [
  ['Home', 'On the trail this season'],
  ['Leaderboard', 'Safe shop week'],
  ['Battle', 'Ben Okafor'],
  ['Wiki', 'On the trail this season'],
  ['More', 'Ambassador area'],
] as const;

/** From the press to the first frame after the tab's page shows the text. */
const pressTab = (page: Page, index: number, text: string) =>
  page.evaluate(
    async ([tabIndex, wanted]) => {
      const pageBefore = document.querySelector('[role=main]');
      const hasCome = () => !pageBefore?.isConnected && document.body.textContent.includes(wanted);
      const start = performance.now();
      [...document.querySelectorAll<HTMLElement>('[role=tab]')].at(tabIndex)?.click();
      do await new Promise(requestAnimationFrame);
      while (!hasCome() && performance.now() - start < 10_000);
      // The frame is drawn when the next task runs.
      await new Promise(resolve => setTimeout(resolve));
      if (!hasCome()) throw new Error(`"${wanted}" has not come.`);
      return performance.now() - start;
    },
    // The main tabs are the last ones of every page.
    [index - TABS.length, text] as const,
  );

/** A press on each main tab, from its second visit on. */
export async function measureTabs(stage: Stage): Promise<string> {
  const page = await stage.openApp();
  await page.getByTestId('HOME__FEED').waitFor();
  const session = await page.context().newCDPSession(page);
  const times = TABS.map((): number[] => []);
  for (let round = 0; round <= ROUNDS; round++) {
    for (const index of [1, 2, 3, 4, 0]) {
      await page.waitForTimeout(1_000);
      const time = await pressTab(page, index, TABS[index]?.[1] ?? '');
      if (round > 0) times[index]?.push(time);
    }
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  }
  const lines = TABS.map(
    ([name], index) => `  ${name.padEnd(12)}${milliseconds(summary(times[index] ?? []))}`,
  );
  return ['From a press on a tab to its page with saved data, processor slowed fourfold', ...lines].join(
    '\n',
  );
}
