/** @jest-environment node */
import { request } from 'node:http';
import { openDemoCompany } from '../tests/demoCompany';

const company = openDemoCompany();

/** Sends a path as it stands, which `fetch` would mend. */
const ask = (path: string, body: string) =>
  new Promise<{ status: number | undefined; message: unknown }>((resolve, reject) => {
    const { port } = company.demo();
    const headers = { 'Content-Type': 'application/json' };
    request({ port, path, method: body ? 'POST' : 'GET', headers }, async response => {
      const text = (await response.toArray()).join('');
      resolve({ status: response.statusCode, message: JSON.parse(text).error.message });
    })
      .once('error', reject)
      .end(body);
  });

test.each([
  ['nobody answers', 404, '/api/Nothing'],
  ['needs a player', 401, '/api/Players/me'],
  ['is encoded badly', 400, '/documents/%E0%A4%A'],
  ['leads out of the company', 404, '/documents/..%2f..%2fpackage.json'],
  ['names what every object has', 404, '/app/customization/source/loading-screen/__proto__.png'],
  [
    'brings an address that steers a terminal',
    422,
    '/api/Players/creationFull',
    '{"user":{"email":"eva\\u001b[2J@home.example"}}',
  ],
  ['holds broken JSON', 400, '/api/Players/loginPlayer', '{"email":'],
  ['is too large', 413, '/api/Players/loginPlayer', ' '.repeat(21 * 1024 * 1024)],
])('a request that %s is refused with %i and a reason', async (_, status, path, body = '') => {
  expect(await ask(path, body)).toEqual({ status, message: expect.any(String) });
});
