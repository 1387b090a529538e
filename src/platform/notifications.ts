import * as Notifications from 'expo-notifications';

export interface NotificationChannel {
  readonly id: string;
  readonly name: string;
  readonly importance: 'low' | 'default' | 'high';
  /** Without sound and vibration. */
  readonly silent?: boolean;
}

/** A set of buttons for notifications. Each button opens the app. */
export interface NotificationCategory {
  readonly id: string;
  readonly actions: readonly { readonly id: string; readonly title: string }[];
}

export type NotificationTrigger =
  | { readonly afterSeconds: number }
  /** Every week; 1 = Sunday to 7 = Saturday. */
  | { readonly weekday: number; readonly hour: number; readonly minute: number };

export interface NotificationRequest {
  /** Replaces an earlier notification with the same id. Without an id, each request adds a new one. */
  readonly id?: string;
  readonly channel: string;
  readonly title: string;
  readonly body: string;
  readonly priority: 'default' | 'high';
  readonly sound?: boolean;
  readonly category?: string;
  /** Without a trigger, the notification is shown at once. */
  readonly trigger?: NotificationTrigger;
}

export interface ShownNotification {
  readonly id: string;
  readonly data: Readonly<Record<string, unknown>>;
}

/** What the user did with a notification. */
export interface NotificationResponse {
  readonly action: string;
  readonly data: Readonly<Record<string, unknown>>;
}

export interface PermissionAnswer {
  readonly status: string;
  readonly canAskAgain: boolean;
}

export interface NotificationDevice {
  setChannel(channel: NotificationChannel): Promise<void>;
  setCategory(category: NotificationCategory): Promise<void>;
  getPermission(): Promise<PermissionAnswer>;
  requestPermission(): Promise<PermissionAnswer>;
  schedule(request: NotificationRequest): Promise<void>;
  cancelScheduled(id: string): Promise<void>;
  getShown(): Promise<readonly ShownNotification[]>;
  dismiss(id: string): Promise<void>;
  /** `shows` decides whether a notification that arrives while the app is open is shown. */
  setForegroundFilter(shows: (notification: ShownNotification) => boolean): void;
  /** Calls the listener at each response until the returned function is called. */
  onResponse(listener: (response: NotificationResponse) => void): () => void;
  /** The latest response, until it is cleared. At a launch, this is the one that started the app. */
  getLaunchResponse(): NotificationResponse | undefined;
  clearLaunchResponse(): void;
}

const IMPORTANCE = {
  low: Notifications.AndroidImportance.LOW,
  default: Notifications.AndroidImportance.DEFAULT,
  high: Notifications.AndroidImportance.HIGH,
};

function toTrigger({
  channel: channelId,
  trigger,
}: NotificationRequest): Notifications.NotificationTriggerInput {
  if (!trigger) return { channelId };
  if ('afterSeconds' in trigger) {
    const { afterSeconds: seconds } = trigger;
    return { type: Notifications.SchedulableTriggerInputTypes.TIME_INTERVAL, seconds, channelId };
  }
  return { type: Notifications.SchedulableTriggerInputTypes.WEEKLY, ...trigger, channelId };
}

// A push carries its data in the remote message, a local notification in its content.
function dataOf({ content, trigger }: Notifications.NotificationRequest): Readonly<Record<string, unknown>> {
  const remote = trigger && 'type' in trigger && trigger.type === 'push' ? trigger.remoteMessage?.data : {};
  return { ...remote, ...content.data };
}

const toShown = ({ request }: Notifications.Notification): ShownNotification => ({
  id: request.identifier,
  data: dataOf(request),
});

const toResponse = (response: Notifications.NotificationResponse): NotificationResponse => ({
  action: response.actionIdentifier,
  data: dataOf(response.notification.request),
});

export const notificationDevice: NotificationDevice = {
  async setChannel({ id, name, importance, silent }) {
    await Notifications.setNotificationChannelAsync(id, {
      name,
      importance: IMPORTANCE[importance],
      // Without a `sound` key, a channel gets the device's default sound.
      ...(silent && { sound: null }),
      ...(silent && { enableVibrate: false }),
    });
  },
  async setCategory({ id, actions }) {
    await Notifications.setNotificationCategoryAsync(
      id,
      actions.map((action) => ({
        identifier: action.id,
        buttonTitle: action.title,
        options: { opensAppToForeground: true },
      })),
    );
  },
  getPermission: () => Notifications.getPermissionsAsync(),
  requestPermission: () => Notifications.requestPermissionsAsync(),
  async schedule(request) {
    const { id, title, body, priority, sound, category } = request;
    await Notifications.scheduleNotificationAsync({
      identifier: id,
      content: { title, body, priority, sound, categoryIdentifier: category },
      trigger: toTrigger(request),
    });
  },
  cancelScheduled: (id) => Notifications.cancelScheduledNotificationAsync(id),
  getShown: async () => (await Notifications.getPresentedNotificationsAsync()).map(toShown),
  dismiss: (id) => Notifications.dismissNotificationAsync(id),
  setForegroundFilter(shows) {
    Notifications.setNotificationHandler({
      handleNotification: async (notification) => {
        const shown = shows(toShown(notification));
        return {
          shouldShowBanner: shown,
          shouldShowList: shown,
          shouldPlaySound: false,
          shouldSetBadge: false,
        };
      },
    });
  },
  onResponse(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener((response) =>
      listener(toResponse(response)),
    );
    return () => subscription.remove();
  },
  getLaunchResponse() {
    const response = Notifications.getLastNotificationResponse();
    return response ? toResponse(response) : undefined;
  },
  clearLaunchResponse: () => Notifications.clearLastNotificationResponse(),
};
