import type { CrashReportSdk } from '../contracts';
import { afterFirstDrawing } from './afterFirstDrawing';
import { PRIVACY } from './crashReportPrivacy';

type Client = typeof import('./crashReportClient');

let client: Promise<Client> | undefined;
/** Kept here as well: the player may be known before the client is. */
const context = { user: { id: '' }, tags: {} as Record<string, string> };

/** Calls wait for the client in their order. One that cannot be loaded reports nothing. */
const withClient = (call: (client: Client) => void) => {
  client?.then(call).catch(() => {});
};

export const crashReportSdk: CrashReportSdk = {
  start({ dsn, ...options }) {
    if (!dsn || client) return;
    client = afterFirstDrawing().then(() => import('./crashReportClient'));
    withClient(sentry =>
      sentry.init({
        dsn,
        ...options,
        ...PRIVACY,
        initialScope: context,
        // The app reports uncaught exceptions itself.
        integrations: defaults => defaults.filter(({ name }) => name !== 'GlobalHandlers'),
      }),
    );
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
  leaveTrace: (category, message) => withClient(sentry => sentry.addBreadcrumb({ category, message })),
};
