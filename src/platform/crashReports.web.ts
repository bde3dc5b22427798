import { afterFirstDrawing } from './afterFirstDrawing';
import type { CrashReports } from './contracts';
import { withoutQueries } from './crashReportPrivacy';

type Client = typeof import('./crashReportClient');

let client: Promise<Client> | undefined;
const context = { user: { id: '' }, tags: {} as Record<string, string> };

/** Calls wait for the client in their order. One that cannot be loaded reports nothing. */
const withClient = (call: (client: Client) => void) => {
  client?.then(call).catch(() => {});
};

export const crashReports: CrashReports = {
  start({ dsn, ...options }) {
    if (!dsn || client) return;
    client = afterFirstDrawing().then(() => import('./crashReportClient'));
    withClient(sentry => sentry.init({ dsn, ...options, sendDefaultPii: false, initialScope: context }));
  },
  setUser(id) {
    context.user = { id };
    withClient(sentry => sentry.setUser({ id }));
  },
  setTag(name, value) {
    context.tags[name] = value;
    withClient(sentry => sentry.setTag(name, value));
  },
  capture: (error, hint) =>
    withClient(sentry => sentry.captureException(error, hint && { tags: { ...hint } })),
  leaveTrace: (category, message) =>
    withClient(sentry => sentry.addBreadcrumb({ category, message: withoutQueries(message) })),
};
