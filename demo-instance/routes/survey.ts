import { get, post } from '../http/http.ts';

/** Nobody is asked again for so many days. */
const REST = 30;

export const surveyRoutes = [
  get('/api/NPS/info', ({ account }) => ({
    minWaitPeriodNumDays: REST,
    lastUploadDate: account.surveyedOn,
  })),
  post('/api/NPS/create', ({ account, today }) => {
    account.surveyedOn = today;
  }),
];
