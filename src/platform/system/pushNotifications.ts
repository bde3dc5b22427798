export { notificationService as pushNotifications } from './notificationService';
