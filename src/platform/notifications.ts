import * as Notifications from 'expo-notifications';
import { AppRegistry, Platform } from 'react-native';
import { KeyValue } from './key-value';

export interface LocalNotification {
  title: string;
  message: string;
  data?: Record<string, unknown>;
  userInfo?: Record<string, unknown>;
}

const CHANNEL_ID = 'tolvary-channel';

/** Runs when the phone wakes the app because its owner has entered a region; set by the feature that handles it. */
let regionTask: (data: unknown) => Promise<void> = async () => undefined;

const LAST_OPENED = 'LAST_OPENED_NOTIFICATION';
let lastOpened: string | undefined;

export const NotificationService = {
  CHANNEL_ID,

  /** Android groups notifications by channel; elsewhere nothing happens. */
  async createChannel(name: string): Promise<void> {
    await Notifications.setNotificationChannelAsync(CHANNEL_ID, {
      name,
      importance: Notifications.AndroidImportance.HIGH,
    }).catch(() => null);
  },

  /** Without this a phone keeps quiet about notifications that arrive while the app is open. */
  showWhileOpen(): void {
    const behaviour = { shouldShowBanner: true, shouldShowList: true, shouldPlaySound: true, shouldSetBadge: false };
    Notifications.setNotificationHandler({ handleNotification: async () => behaviour });
  },

  /** Passes on the phone's push token, or the empty text when it has none. */
  async Configure(onToken: (record: { token: string }) => void): Promise<void> {
    const token = await Notifications.getDevicePushTokenAsync().catch(() => null);
    onToken({ token: typeof token?.data === 'string' ? token.data : '' });
  },

  async SendLocalNotification({ title, message, data, userInfo }: LocalNotification): Promise<void> {
    const content = { title, body: message, data: { ...data, ...userInfo } };
    await Notifications.scheduleNotificationAsync({ content, trigger: { channelId: CHANNEL_ID } }).catch(() => null);
  },

  /**
   * The payloads of notifications that the shopper opens, beginning with the one that started the app. Returns the
   * unsubscribe function.
   */
  onOpened(listener: (payload: Record<string, unknown>) => void): () => void {
    const remember = (id: string | null) => {
      lastOpened ??= id ?? undefined;
    };
    const remembered = KeyValue.read(LAST_OPENED).then(remember, () => undefined);
    const handleResponse = async ({ notification: { request, date } }: Notifications.NotificationResponse) => {
      await remembered;
      // A message that replaces an earlier one has the same identifier.
      const id = `${request.identifier} ${date}`;
      // The one that started the app may be reported in both ways, and remains the last one for every later listener.
      // Android reports it even after a restart: when it had ended the app in the background, and the shopper returns.
      if (id === lastOpened) return;
      lastOpened = id;
      KeyValue.write(LAST_OPENED, id).catch(() => undefined);
      // On iPhones the payload of a push message is in its trigger.
      const { payload } = (request.trigger ?? {}) as { payload?: object };
      listener({ ...payload, ...request.content.data });
    };
    const first = Notifications.getLastNotificationResponse();
    if (first) handleResponse(first);
    const subscription = Notifications.addNotificationResponseReceivedListener(handleResponse);
    return () => subscription.remove();
  },

  tessapassNotificationTask: (data: unknown): Promise<void> => regionTask(data),

  setRegionTask(task: (data: unknown) => Promise<void>): void {
    regionTask = task;
  },

  /** Lets Android run the task while the app is closed. */
  registerHeadlessTask(name: string): void {
    if (Platform.OS !== 'android') return;
    AppRegistry.registerHeadlessTask(name, () => NotificationService.tessapassNotificationTask);
  },
};
