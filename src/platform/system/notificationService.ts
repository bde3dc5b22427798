import * as Notifications from 'expo-notifications';
import { Linking, Platform } from 'react-native';
import { wait } from '@/utils/wait';
import type { NotificationService, PushRegistration } from '../contracts';
import { device } from './device';

const CHANNEL = 'default';
/** Names the silent channel, and the one notification in it. */
const WORK = 'work';
/** From this version on Android asks the player. */
const ANDROID_13 = 33;
/** How long a permission just given waits for the device's registration, which callers send to the server next. */
const TOKEN_TIME_LIMIT = 3_000;

let registration: PushRegistration = {};

const setIconBadgeNumber = (count: number) => {
  // Not every launcher has badges.
  Notifications.setBadgeCountAsync(count).catch(() => {});
};

const keep = ({ data, type }: Notifications.DevicePushToken) => {
  registration = { token: data, os: type };
};

/** A device that is offline or has no push service stays unregistered until the next start. */
const register = () => Notifications.getDevicePushTokenAsync().then(keep, () => {});

const isAllowed = ({ granted, ios }: Notifications.NotificationPermissionsStatus) =>
  ios ? ios.allowsAlert === true : granted;

const checkPermissions = async () => isAllowed(await Notifications.getPermissionsAsync());

/** Work goes on all the same where it cannot be shown. */
function showWork(title: string) {
  if (Platform.OS !== 'android') return () => {};
  const channel = { name: title, importance: Notifications.AndroidImportance.LOW };
  const notification = { identifier: WORK, content: { title, sound: false }, trigger: { channelId: WORK } };
  const shown = Notifications.setNotificationChannelAsync(WORK, channel)
    .then(() => Notifications.scheduleNotificationAsync(notification))
    .catch(() => {});
  return () => {
    shown.then(() => Notifications.dismissNotificationAsync(WORK)).catch(() => {});
  };
}

export const notificationService: NotificationService = {
  async configure() {
    // Somebody who plays is not interrupted: the notification waits in the system's list.
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: false,
        shouldShowList: true,
        shouldPlaySound: false,
        shouldSetBadge: false,
      }),
    });
    Notifications.addNotificationReceivedListener(({ request }) => {
      if (request.identifier !== WORK) setIconBadgeNumber(1);
    });
    Notifications.addPushTokenListener(keep);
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
    if (isGranted && !registration.token) await Promise.race([register(), wait(TOKEN_TIME_LIMIT)]);
    return isGranted;
  },
  openSettings() {
    const app = { key: 'android.provider.extra.APP_PACKAGE', value: device.applicationId };
    const opening =
      Platform.OS === 'ios'
        ? Linking.openURL('app-settings:')
        : // Before Android 8 there is only the page for the whole app.
          Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [app]).catch(() =>
            Linking.openSettings(),
          );
    opening.catch(() => {});
  },
  setIconBadgeNumber,
  showWork,
  getToken: () => registration,
};
