import type { CampaignSeed } from '../data/campaigns.ts';
import { RESTING_DEPARTMENT } from '../data/segmentation.ts';
import type { Account } from './accounts.ts';
import { type Content, createContent } from './contents.ts';
import { addDays, type Day, daysBetween } from './dates.ts';
import { isIn } from './segmentation.ts';

export interface CampaignDay {
  id: number;
  order: number;
  /** The one date of a day in an intense campaign. */
  date: Day | null;
  contents: { id: number; content: Content }[];
}

export interface Campaign extends Omit<CampaignSeed, 'runs' | 'pause' | 'days'> {
  /** That of its activity. */
  id: number;
  startDate: Day;
  endDate: Day;
  pause: Day | null;
  days: CampaignDay[];
}

export const datesOf = ({ startDate, endDate }: Campaign): Day[] =>
  Array.from({ length: daysBetween(startDate, endDate) + 1 }, (_, index) => addDays(startDate, index));

export const contentsOf = ({ days }: Campaign) => days.flatMap(({ contents }) => contents);

export const isRunning = ({ startDate, endDate }: Campaign, today: Day) =>
  startDate <= today && today <= endDate;

export const isOver = ({ endDate }: Campaign, today: Day) => endDate < today;

/** Whoever changes department may get other campaigns. */
export const isInvited = ({ segmentation }: Account, { season }: Campaign) =>
  season === 'winter' || !isIn(segmentation, RESTING_DEPARTMENT);

/** The campaigns as they lie around a day. Ids grow with the days, as the app expects. */
export function createCampaigns(seeds: CampaignSeed[], today: Day, firstId = 1): Campaign[] {
  let contentId = 100 * firstId;
  return seeds.map(({ runs: [from, to], pause, days, ...seed }, index) => {
    const id = firstId + index;
    const campaign: Campaign = {
      ...seed,
      id,
      startDate: addDays(today, from),
      endDate: addDays(today, to),
      pause: pause === undefined ? null : addDays(today, pause),
      days: [],
    };
    const dates = datesOf(campaign).filter(date => date !== campaign.pause);
    campaign.days = days.map((lessons, position) => ({
      id: id * 10 + position,
      order: position + 1,
      date: (seed.isIntense && dates[position]) || null,
      contents: lessons.map(lesson => {
        contentId += 1;
        return { id: 1000 + contentId, content: createContent(lesson, contentId) };
      }),
    }));
    return campaign;
  });
}
