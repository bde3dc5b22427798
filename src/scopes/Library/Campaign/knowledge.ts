import type { Knowledge } from '@/store/records/content';

export const getKnowledgeImage = (knowledge: Knowledge | null | undefined) =>
  knowledge?.cover?.url || knowledge?.images.first()?.url;

/** Gives the first entry of each run of one `day` its heading: the run's place in the list, counted from 1. */
export function withDayHeadings<Entry extends { day: number | null }>(entries: readonly Entry[]) {
  let days = 0;
  return entries.map((entry, index) => {
    const isFirstOfDay = index === 0 || entries[index - 1]?.day !== entry.day;
    return { entry, heading: isFirstOfDay ? ++days : undefined };
  });
}
