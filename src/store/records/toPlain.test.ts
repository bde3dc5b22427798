import { Leaderboard, LeaderboardActivity } from './leaderboard';
import { toPlain } from './toPlain';

test("the copy of a leaderboard is plain down to its pages' rows, and a null is no row", () => {
  const copy = toPlain(LeaderboardActivity({ all: { leaderboardEntries: [null, { rank: 3 }] } }));
  expect(Array.isArray(copy.all.leaderboardEntries)).toBe(true);
  expect(copy.all.leaderboardEntries).toMatchObject([{ rank: 3 }]);
  expect(toPlain(Leaderboard({ leaderboardActivities: [null] })).leaderboardActivities).toEqual([]);
});
