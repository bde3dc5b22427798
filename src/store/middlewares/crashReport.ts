import type { Middleware } from 'redux';
import { crashReportSdk } from '@/platform/reporting/crashReportSdk';
import type { Action } from '../actions/apiAction';

/** Traces what happened before a crash by the actions' types; their content is the player's. */
export const crashReportMiddleware: Middleware = () => next => value => {
  const { type } = value as Partial<Action>;
  if (type) crashReportSdk.leaveTrace('action', type);
  return next(value);
};
