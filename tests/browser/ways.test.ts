import type { Page } from '@playwright/test';
import { expect, test } from './app.ts';

/** The browser's own button. */
const BACK = Symbol('back');

/** What is pressed, by the start of its name, and the end of the address that it leads to. */
type Step = [press: string | { tab: string } | typeof BACK, arrival: string];

/** As a finger does, which comes after the app has got ready for the next press. */
async function goBack(page: Page) {
  await page.waitForFunction(() => window.history.state === 'velmora/upper');
  await page.goBack();
}

async function walk(page: Page, ways: Step[][]) {
  for (const [press, arrival] of ways.flat()) {
    if (press === BACK) await goBack(page);
    else if (typeof press === 'object') await page.getByRole('tab', { name: press.tab }).click();
    else
      await page
        .getByRole('button', { name: new RegExp(`^${press}`) })
        .first()
        .click();
    await expect(page).toHaveURL(new RegExp(`/${arrival}$`));
  }
}

/** The page that the player was on before the app. */
const PAGE_BEFORE = /\/api\/$/;

// biome-ignore format: one way a line
const WAYS: Record<string, Step[][]> = {
  'ana.moreau@demo.example': [
    [['Final Leaderboard', 'LeaderboardOfActivity/All'], [BACK, 'Home']],
    [['On the trail', 'DailySerieOverview'], ['Complete leaderboard', 'All'], [BACK, 'DailySerieOverview'], [BACK, 'Home']],
    [['Your team', 'AmbassadorCampaign'], [BACK, 'Home']],
    [['Did you win', 'BattleEndScreen'], [BACK, 'BattleEndScreen'], ['Continue', 'Home']],
    // The ranking has forgotten that it was opened from the feed and from the overview.
    [[{ tab: 'Leaderboard' }, 'LeaderboardDashboard'], ['Safe shop week', 'All'], ['Back', 'LeaderboardDashboard']],
    [[{ tab: 'More' }, 'SettingsMenu'], ['Ana Moreau', 'ProfileDashboard'], ['Back', 'SettingsMenu']],
    [[BACK, 'LeaderboardDashboard'], [BACK, 'Home']],
  ],
  'rosa.jimenez@demo.example': [
    [['Keep learning', 'LibraryDashboard/Campaigns'], [BACK, 'Home']],
    [['Battle', 'BattleDashboard/All'], ['Find players', 'BattleSearchScreen'], ['Back', 'All'], [BACK, 'Home']],
    [['I have a magic code', 'MagicCodeMenu'], [BACK, 'SettingsMenu'], [BACK, 'Home']],
    [['BREAKING NEWS', 'BreakingNews'], ['Close', 'Home']],
    [['Stars collected', 'ProfileDashboard'], ['Gift Shop', 'GiftShopDashboard'], [BACK, 'ProfileDashboard'], ['Back', 'Home']],
  ],
};

for (const [email, ways] of Object.entries(WAYS)) {
  test(`every way of ${email} leads back to the feed, and from there out of the app`, async ({
    openAppAs,
    page,
  }) => {
    const exceptions: Error[] = [];
    page.on('pageerror', error => exceptions.push(error));
    await openAppAs(email);
    await walk(page, ways);

    await goBack(page);
    await expect(page).toHaveURL(PAGE_BEFORE);
    expect(exceptions).toEqual([]);
  });
}
