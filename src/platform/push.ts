import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import { inTime } from '@/utils/inTime';
import type { Push, PushRegistration } from './contracts';

const CHANNEL = 'default';
/** A phone without a connection may take for ever to get its token. */
const REGISTRATION_LIMIT = 3_000;
/** From this version on Android asks the player. */
const ANDROID_13 = 33;

let registration: PushRegistration = {};

const setIconBadgeNumber = (count: number) => {
  // Not every launcher has badges.
  Notifications.setBadgeCountAsync(count).catch(() => {});
};

/** A device without a push service, or offline, stays unregistered until the next start. */
async function register() {
  try {
    const { data, type } = await Notifications.getDevicePushTokenAsync();
    registration = { token: data, os: type };
  } catch {}
}

const isAllowed = ({ granted, ios }: Notifications.NotificationPermissionsStatus) =>
  ios ? ios.allowsAlert === true : granted;

const checkPermissions = async () => isAllowed(await Notifications.getPermissionsAsync());

export const push: Push = {
  async configure() {
    Notifications.addPushTokenListener(({ data, type }) => {
      registration = { token: data, os: type };
    });
    Notifications.addNotificationReceivedListener(() => setIconBadgeNumber(1));
    if (Platform.OS === 'android') {
      // Without a channel Android gives neither a token nor a prompt.
      await Notifications.setNotificationChannelAsync(CHANNEL, {
        name: 'Velmora',
        importance: Notifications.AndroidImportance.DEFAULT,
      });
      register();
    } else if (await checkPermissions()) {
      await register();
    }
  },
  checkPermissions,
  async requestPermissions() {
    if (Platform.OS === 'android' && Platform.Version < ANDROID_13) return true;
    const isGranted = isAllowed(
      await Notifications.requestPermissionsAsync({
        ios: { allowAlert: true, allowBadge: true, allowSound: true },
      }),
    );
    // Whoever asked sends the token on.
    if (isGranted) await inTime(REGISTRATION_LIMIT, register()).catch(() => {});
    return isGranted;
  },
  setIconBadgeNumber,
  getToken: () => registration,
};
