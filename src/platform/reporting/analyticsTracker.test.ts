import { createHash } from 'node:crypto';
import { eventually } from '../../../tests/time';
import { device } from '../system/device';
import * as analytics from './analyticsSdk';
import { AnalyticsTracker } from './analyticsTracker';

jest.mock('@/i18n/locale', () => ({ getLocale: () => 'fr-FR' }));
jest.mock('./digest', () => jest.requireActual('./digest.web'));

const { asked } = analytics as unknown as typeof import('./__mocks__/analyticsSdk');

const identification = {
  player: { id: 42, email: 'ana@corvale.example', createdAt: '2024-05-06' },
  instanceId: 'abc',
};

const setDevelopment = (value: boolean) => Object.assign(globalThis, { __DEV__: value });

afterEach(() => {
  asked.length = 0;
  setDevelopment(true);
});

test('a development build tells nothing', async () => {
  await AnalyticsTracker.init('abc');
  AnalyticsTracker.userSucceedsLogIn(identification);
  AnalyticsTracker.userLogsOut();
  expect(asked).toEqual([]);
});

test('the start describes the app, and a switch of instance corrects it', async () => {
  setDevelopment(false);
  device.applicationId = 'com.velmora.container';
  await AnalyticsTracker.init('');
  const app = { instance_id: 'n/a', codepush_version: 'v0', bundle_version: '3.19.17' };
  expect(asked).toEqual([
    ['start', expect.any(String)],
    ['setPeople', app],
    ['register', { ...app, is_in_container: true, locale: 'fr-FR' }],
    ['track', 'App: Open App'],
  ]);
  AnalyticsTracker.setInstanceId('abc');
  expect(asked).toContainEqual(['register', expect.objectContaining({ ...app, instance_id: 'abc' })]);
});

test('a sign-in identifies and a sign-up aliases, with the name in the address hashed', async () => {
  AnalyticsTracker.userSucceedsLogIn(identification);
  AnalyticsTracker.userEndSignUp(identification);
  const names = asked.filter(([name]) => ['identify', 'alias', 'track'].includes(String(name)));
  expect(names).toEqual([
    ['identify', 'abc-42'],
    ['track', 'Login: End Signin'],
    ['alias', 'abc-42'],
    ['track', 'Signup: End Signup'],
  ]);
  const $email = `${createHash('sha256').update('ana').digest('hex')}@corvale.example`;
  await eventually(() => expect(asked).toContainEqual(['setPeople', { $email }]));
  expect(JSON.stringify(asked)).not.toContain('ana@');
});

test('a player whose id is not known yet is not named', () => {
  AnalyticsTracker.identify({ player: { id: Number.NaN }, instanceId: 'abc' }, { isSignup: false });
  expect(asked).toEqual([]);
});

test('leaving is told before the player is forgotten; the app is still described afterwards', () => {
  AnalyticsTracker.userLogsOut();
  expect(asked).toEqual([
    ['track', 'Logout: Log Out'],
    ['reset'],
    ['register', expect.objectContaining({ instance_id: 'abc', bundle_version: '3.19.17' })],
  ]);
});
