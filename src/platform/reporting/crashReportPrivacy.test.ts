import { PRIVACY } from './crashReportPrivacy';

test('a report holds no query of an address, wherever it stands', () => {
  const report = PRIVACY.beforeSend({
    environment: 'beta',
    exception: {
      values: [{ value: 'No answer from https://acme.example/api/Players?access_token=abc&a=1 today' }],
    },
    breadcrumbs: [{ data: { url: '/api/Players#token=abc', status: 500 } }],
    request: undefined,
  });
  expect(report).toEqual({
    environment: 'beta',
    exception: { values: [{ value: 'No answer from https://acme.example/api/Players today' }] },
    breadcrumbs: [{ data: { url: '/api/Players', status: 500 } }],
  });
});

test.each([
  ['what was written to the console', { category: 'console', message: 'abc' }],
  ['a click on a named button', { category: 'ui.click', message: 'div[aria-label="Battle Ana Moreau"]' }],
  ['a probe of the connection', { category: 'fetch', data: { method: 'HEAD', url: 'https://a.example' } }],
])('%s leaves no trace', (_name, trace) => {
  expect(PRIVACY.beforeBreadcrumb(trace)).toBeNull();
});
