/*
 * Shows notifications that stay, if wanted with a running clock. `show` creates the channel first,
 * because Android shows nothing on a channel that doesn't exist, and then displays the
 * notification with the clock's options merged in.
 */
import notifyKit, { AndroidImportance } from 'react-native-notify-kit';
import { KIT_LOOK, kitText } from './notifyKit';

export interface OngoingNotification {
  readonly id: string;
  readonly channel: { readonly id: string; readonly name: string };
  readonly title: string;
  readonly body: string;
  /** A clock that the system runs, up from `at` or down to it. At `until`, the notification disappears. */
  readonly clock?: { readonly direction: 'up' | 'down'; readonly at: number; readonly until: number };
}

/** Notifications that the user can't swipe away before Android 14. */
export interface OngoingNotifications {
  show(notification: OngoingNotification): Promise<void>;
  cancel(id: string): Promise<void>;
  deleteChannel(id: string): Promise<void>;
}

function clockOptions({ clock }: OngoingNotification) {
  if (!clock) return {};
  const { direction, at, until } = clock;
  // Turns the end time into a duration. It is at least 1 millisecond, because `until` may have
  // passed: 5 seconds ago would give -5000.
  const timeoutAfter = Math.max(1, until - Date.now());
  return { showChronometer: true, chronometerDirection: direction, timestamp: at, timeoutAfter };
}

export const ongoingNotifications: OngoingNotifications = {
  async show(notification) {
    const { id, channel, title, body } = notification;
    // Android keeps the importance and sound of a channel that exists already, so new values here
    // only reach new channels.
    const channelId = await notifyKit.createChannel({
      ...channel,
      importance: AndroidImportance.HIGH,
      sound: 'default',
      vibration: false,
      badge: false,
    });
    // Showing the same id again updates the notification, and `onlyAlertOnce` keeps that silent.
    await notifyKit.displayNotification({
      id,
      title: kitText(title),
      body: kitText(body),
      android: {
        channelId,
        ongoing: true,
        onlyAlertOnce: true,
        ...KIT_LOOK,
        largeIcon: require('../../assets/notification-large-icon.png'),
        ...clockOptions(notification),
      },
    });
  },
  cancel: (id) => notifyKit.cancelNotification(id),
  deleteChannel: (id) => notifyKit.deleteChannel(id),
};
