import type { CrashReports } from '../../contracts';

/** Sends nothing. */
export const crashReports: CrashReports = {
  start: () => {},
  setUser: () => {},
  setTag: () => {},
  capture: () => {},
  leaveTrace: () => {},
};
