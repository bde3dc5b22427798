import { Activity } from '@/store/records/activity';
import { localDay } from '@/utils/days';
import { sample } from '../../../../tests/sample';
import { getCampaignRows, getOpeningDay } from './campaignRows';

test('a campaign that stands in both lists is shown once, as a running one', () => {
  const entry = (id: number, completion?: number) => ({
    activity: Activity(sample.campaign({ id })),
    completion,
  });
  const rows = getCampaignRows([entry(2)], [entry(1, 40), entry(2, 80)]);
  expect(rows.map(({ activity, completion }) => [activity.id, completion])).toEqual([
    [2, 0],
    [1, 40],
  ]);
});

test.each([
  ['2026-03-01T10:00:00Z', '2026-03-10'],
  ['2026-03-09T23:59:59Z', '2026-03-10'],
  ['2026-03-10T00:00:00Z', undefined],
])('at %s a campaign that ends on 9 March is locked until %s', (now, day) => {
  const opening = getOpeningDay(new Date('2026-03-09T12:00:00Z'), new Date(now));
  expect(opening && localDay(opening)).toBe(day);
});
