import * as Sentry from '@sentry/react-native';
import type { CrashReports } from './contracts';
import { withoutQueries } from './crashReportPrivacy';

let isStarted = false;

export const crashReports: CrashReports = {
  start({ dsn, ...options }) {
    if (!dsn) return;
    isStarted = true;
    Sentry.init({ dsn, ...options, sendDefaultPii: false });
  },
  setUser: id => Sentry.setUser({ id }),
  setTag: (name, value) => Sentry.setTag(name, value),
  capture(error, context) {
    if (isStarted) Sentry.captureException(error, context && { tags: { ...context } });
  },
  leaveTrace(category, message) {
    if (isStarted) Sentry.addBreadcrumb({ category, message: withoutQueries(message) });
  },
};
