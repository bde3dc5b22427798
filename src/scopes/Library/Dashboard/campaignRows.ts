import type { Activity } from '@/store/records/activity';
import { addDays, parseUtc, utcDay } from '@/utils/days';

export interface CampaignRow {
  activity: Activity;
  completion: number;
}

type Entry = { activity: Activity | null; completion?: number };

/** The running campaigns, then those of the library; one that stands in both is shown once, as a running one. */
export function getCampaignRows(running: Iterable<Entry>, available: Iterable<Entry>): CampaignRow[] {
  const rows = new Map<number | null, CampaignRow>();
  for (const { activity, completion = 0 } of [...running, ...available]) {
    if (activity && !rows.has(activity.id)) rows.set(activity.id, { activity, completion });
  }
  return [...rows.values()];
}

/** When a campaign that is still locked opens: at the start of the UTC day after that of its end. */
export function getOpeningDay(endDate: Date, now: Date): Date | undefined {
  const lastDay = utcDay(endDate);
  return lastDay >= utcDay(now) ? parseUtc(addDays(lastDay, 1)) : undefined;
}
