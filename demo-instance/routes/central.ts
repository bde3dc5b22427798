import { get, json, open, post, refusal } from '../http.ts';

const CODES: Record<string, string> = { DEMO: 'startcorvale', ACADEMY: 'academy' };

/** The maker's central service: one for every client company. */
export const centralRoutes = [
  open(get('/api/instance/:instance/status/:version', () => json('Production'))),
  open(get('/api/version/:instance/platform/:os', () => ({ version: '3.19.17', appleId: '0000000000' }))),
  open(
    post('/api/instance/byCode', ({ body }) => {
      const identifier = CODES[String(body.code)];
      return identifier ? { identifier } : refusal(404, 'No instance has this code', 1);
    }),
  ),
];
