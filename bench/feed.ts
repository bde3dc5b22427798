import type { Page } from '@playwright/test';
import { ACTIVITY_TYPE, CARD_TYPE } from '../src/utils/constants.ts';
import type { Stage } from './stage.ts';
import { watch } from './watch.ts';

/** With the demo player's own they make fifty. */
const COPIES = 34;
const REST = 5000;

interface SentCard {
  typeId: number;
  activity?: { id: number; typeId: number };
  challenge?: { id: number };
}

/** The demo player's cards, with as many more of the restless ones as fill the feed: unread news and challenges. */
async function fetchLongFeed({ demo }: Stage): Promise<SentCard[]> {
  const player = demo.world.findAccount(1);
  const headers = { Authorization: player ? demo.world.signIn(player) : '' };
  const cards: SentCard[] = await (
    await fetch(`http://localhost:${demo.port}/api/Cards/meV2`, { headers })
  ).json();
  const models = cards.filter(
    ({ typeId, activity }) =>
      typeId === CARD_TYPE.CHALLENGE || activity?.typeId === ACTIVITY_TYPE.BREAKING_NEWS,
  );
  const copies = Array.from({ length: COPIES }, (_, index) => {
    const { typeId = 0, activity, challenge } = models[index % models.length] ?? {};
    const id = 1000 + index;
    return {
      typeId,
      activity: activity && { ...activity, id },
      challenge: challenge && { ...challenge, id },
    };
  });
  return [...cards, ...copies];
}

async function scrollDown(page: Page, height: number) {
  const session = await page.context().newCDPSession(page);
  await session.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 400,
    yDistance: -height,
    speed: 4000,
    gestureSourceType: 'mouse',
  });
}

/** The home feed while nobody touches it, and while it is scrolled from its top to its end. */
export async function measureFeed(stage: Stage): Promise<string> {
  stage.demo.setFaults([{ path: '/api/Cards/meV2', body: await fetchLongFeed(stage) }]);
  const page = await stage.openApp();
  const feed = page.getByTestId('HOME__FEED');
  await feed.getByText('Expiration:').waitFor();
  // The entrances end, and the scripts of the other screens arrive.
  await page.waitForTimeout(7000);
  // A countdown shows minutes, and renders its label when one is over.
  const untilNextMinute = 60_000 - (Date.now() % 60_000);
  if (untilNextMinute < 2 * REST) await page.waitForTimeout(untilNextMinute + 1500);

  // Read beforehand: the first question loads the test tool's own script into the page, which is a long task.
  const height = await feed.evaluate(({ scrollHeight }) => scrollHeight);
  const rest = await watch(page, () => page.waitForTimeout(REST));
  const scroll = await watch(page, () => scrollDown(page, height));
  const { cards, left } = await feed.evaluate(
    ({ firstElementChild, scrollHeight, scrollTop, clientHeight }) => ({
      cards: (firstElementChild?.childElementCount ?? 1) - 1,
      left: scrollHeight - scrollTop - clientHeight,
    }),
  );
  if (left > 1) throw new Error('The feed was not scrolled to its end.');
  return `A home feed of ${cards} cards, with the processor slowed fourfold
  at rest   ${rest.commits} React commits in ${REST / 1000} s, ${rest.perFrame.toFixed(1)} ms of the main thread for a frame
  scrolled  ${scroll.commits} React commits, longest task ${scroll.longestTask.toFixed(0)} ms (aim: under 50)`;
}
