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

test('nothing that was written to the console is kept', () => {
  expect(PRIVACY.beforeBreadcrumb({ category: 'console', message: 'abc' })).toBeNull();
});
