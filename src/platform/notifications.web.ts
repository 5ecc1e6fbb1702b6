import type { NotificationService as OnPhones } from './notifications';

/** Browsers get no push messages from this shop: there is no token, and nothing is shown. */
export const NotificationService: typeof OnPhones = {
  CHANNEL_ID: 'tolvary-channel',
  createChannel: async () => undefined,
  showWhileOpen: () => undefined,
  Configure: async (onToken) => onToken({ token: '' }),
  SendLocalNotification: async () => undefined,
  onOpened: () => () => undefined,
  tessapassNotificationTask: async () => undefined,
  setRegionTask: () => undefined,
  registerHeadlessTask: () => undefined,
};
