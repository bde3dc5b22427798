import { Platform } from 'react-native';
import { push } from './push';

jest.unmock('./push');

const mockAsked: string[] = [];

jest.mock('expo-notifications', () => {
  const answer = (name: string, value?: unknown) => async () => {
    mockAsked.push(name);
    return value;
  };
  return {
    AndroidImportance: {},
    setNotificationHandler() {},
    addNotificationReceivedListener() {},
    addPushTokenListener() {},
    setNotificationChannelAsync: answer('channel'),
    getDevicePushTokenAsync: answer('token', { data: 'abc', type: 'android' }),
    requestPermissionsAsync: answer('prompt', { granted: false }),
  };
});

const setVersion = (version: number) => jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);

test('registers the device at start, after its channel and without a prompt', async () => {
  expect(push.getToken()).toEqual({});
  await push.configure();
  expect(mockAsked).toEqual(['channel', 'token']);
  expect(push.getToken()).toEqual({ token: 'abc', os: 'android' });
});

test('asks the player only where Android does', async () => {
  setVersion(32);
  expect(await push.requestPermissions()).toBe(true);
  setVersion(33);
  expect(await push.requestPermissions()).toBe(false);
  expect(mockAsked.filter(name => name === 'prompt')).toHaveLength(1);
});
