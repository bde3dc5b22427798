import type { CrashReports } from '../contracts';

/** What would have been sent. */
export const reported: unknown[] = [];

export const crashReports: CrashReports = {
  start: options => reported.push(options),
  setUser: id => reported.push({ user: id }),
  setTag: (name, value) => reported.push({ [name]: value }),
  capture: error => reported.push(error),
  leaveTrace: (category, message) => reported.push(`${category}: ${message}`),
};
