import { localDay } from '@/utils/days';

/** "31/12/2026", with the same digits in every language. */
export const formatNewsDate = (date: Date | string) =>
  localDay(new Date(date)).split('-').reverse().join('/');
