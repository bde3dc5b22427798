import { getEnvironment } from '../config/environment';
import { device } from '../system/device';
import { SentryImpl } from './crashReporter';
import { crashReportSdk } from './crashReportSdk';

const setDevelopment = (isDevelopment: boolean) => Object.assign(globalThis, { __DEV__: isDevelopment });

afterEach(() => {
  setDevelopment(true);
  jest.restoreAllMocks();
});

test.each([
  ['com.velmora.app', 'production', 'com.velmora.app'],
  ['com.velmora.check', 'beta', 'com.velmora.check'],
  ['com.velmora.test3', 'test', 'com.velmora.test3'],
  ['com.example.other', 'production', 'com.velmora.app'],
])('reports of %s name the environment and the release', async (applicationId, environment, application) => {
  jest.replaceProperty(device, 'applicationId', applicationId);
  setDevelopment(false);
  const start = jest.spyOn(crashReportSdk, 'start');
  const reporter = new SentryImpl();
  await Promise.all([reporter.init(), reporter.init()]);
  expect(start).toHaveBeenCalledTimes(1);
  expect(start.mock.lastCall?.[0]).toMatchObject({
    environment,
    release: `${application}@3.19-android+codepush:v0`,
    dist: 'v0',
  });
});

test('a development build reports nothing', async () => {
  const start = jest.spyOn(crashReportSdk, 'start');
  const capture = jest.spyOn(crashReportSdk, 'capture');
  const reporter = new SentryImpl();
  await reporter.init();
  reporter.captureException(new Error('x'));
  expect(getEnvironment()).toBe('development');
  expect(start).not.toHaveBeenCalled();
  expect(capture).not.toHaveBeenCalled();
});
