import type { CrashReportSdk } from '../../contracts';

/** Sends nothing. */
export const crashReportSdk: CrashReportSdk = {
  start: () => {},
  setUser: () => {},
  setTag: () => {},
  capture: () => {},
  addBreadcrumb: () => {},
};
