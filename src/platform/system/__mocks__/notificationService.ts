import type { NotificationService } from '../../contracts';

export const notificationService: NotificationService = {
  configure: async () => {},
  checkPermissions: async () => false,
  requestPermissions: async () => false,
  openSettings: () => {},
  setIconBadgeNumber: () => {},
  showWork: () => () => {},
  getToken: () => ({}),
};
