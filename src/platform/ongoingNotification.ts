import notifyKit, { AndroidImportance } from 'react-native-notify-kit';

export interface OngoingNotification {
  readonly id: string;
  readonly channel: { readonly id: string; readonly name: string };
  readonly title: string;
  readonly body: string;
  /** A clock that counts by itself, up from the instant or down to it; a finished one takes the notice away. */
  readonly clock?: { readonly direction: 'up' | 'down'; readonly at: number };
}

/** Notifications that the user can't swipe away. */
export interface OngoingNotifications {
  show(notification: OngoingNotification): Promise<void>;
  cancel(id: string): Promise<void>;
  deleteChannel(id: string): Promise<void>;
}

// The kit demands a handler for what happens while the app is closed.
notifyKit.onBackgroundEvent(async () => {});

function clockOptions({ clock }: OngoingNotification) {
  if (!clock) return {};
  const { direction, at } = clock;
  const timeoutAfter = direction === 'down' ? Math.max(1, at - Date.now()) : undefined;
  return { showChronometer: true, chronometerDirection: direction, timestamp: at, timeoutAfter };
}

// The kit reads texts as HTML.
const plain = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

export const ongoingNotifications: OngoingNotifications = {
  async show(notification) {
    const { id, channel, title, body } = notification;
    const channelId = await notifyKit.createChannel({
      ...channel,
      importance: AndroidImportance.HIGH,
      sound: 'default',
      vibration: false,
      badge: false,
    });
    await notifyKit.displayNotification({
      id,
      title: plain(title),
      body: plain(body),
      android: {
        channelId,
        ongoing: true,
        onlyAlertOnce: true,
        smallIcon: 'notification_icon',
        largeIcon: require('../../assets/notification-large-icon.png'),
        color: '#5A1BFB',
        pressAction: { id: 'default', launchActivity: 'default' },
        ...clockOptions(notification),
      },
    });
  },
  cancel: (id) => notifyKit.cancelNotification(id),
  deleteChannel: (id) => notifyKit.deleteChannel(id),
};
