import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import notifyKit, {
  AlarmType,
  AndroidCategory,
  AndroidGroupAlertBehavior,
  type Event,
  EventType,
  type Notification,
  TriggerType,
} from 'react-native-notify-kit';
import { KIT_LOOK, kitText } from './notifyKit';

/** Makes a notification repeat a sound at the alarm volume. */
export interface Ringing {
  /** The name of a raw resource. */
  readonly sound: string;
  readonly channelName: string;
  readonly stopLabel: string;
}

/** A notification that is shown at a set time, on a phone also while the app is closed. */
export interface WakeUp {
  readonly at: number;
  readonly title: string;
  readonly body: string;
  /** When the notification disappears by itself. */
  readonly until?: number;
  /** For a notification that nobody waits for: the phone doesn't show it as its next alarm. */
  readonly inPassing?: boolean;
  readonly ringing?: Ringing;
}

export interface WakeUps {
  /** Whether a notification may ring now. */
  canRing(): Promise<boolean>;
  /** Schedules these notifications, in place of all that are still ahead. */
  plan(wakeUps: readonly WakeUp[]): Promise<void>;
  show(wakeUp: WakeUp): Promise<void>;
  /** Removes the notification that was due at `at`. Call this once the user has responded in the app. */
  dismiss(at: number): Promise<void>;
  /** On a phone, calls the listener when a wake-up is shown, tapped or dismissed, also in the background. */
  listen(listener: (what: 'shown' | 'answered', at: number) => void): void;
}

/** Whether these notifications are shown, and may ring, while the app is closed. */
export const reachesClosedApp: boolean = true;

const PREFIX = 'wake-up-';
const TRACE = 'trace';
const CHANNEL = 'study-breaks';
/** Android 8. Older versions ignore `timeoutAfter`, so a sound that repeats would go on without end. */
const TIMEOUT_API_LEVEL = 26;
const ANSWERS = [EventType.PRESS, EventType.ACTION_PRESS, EventType.DISMISSED];

const instantOf = (id = '') => (id.startsWith(PREFIX) ? Number(id.slice(PREFIX.length)) : undefined);

/**
 * Creates a channel for each sound, because a channel's sound can't be changed. Doesn't use the kit for this:
 * its channels all play at the notification volume.
 */
async function alarmChannel({ sound, channelName }: Ringing): Promise<string> {
  await Notifications.setNotificationChannelAsync(sound, {
    name: channelName,
    importance: Notifications.AndroidImportance.HIGH,
    sound: `${sound}.ogg`,
    enableVibrate: true,
    audioAttributes: { usage: Notifications.AndroidAudioUsage.ALARM },
  });
  return sound;
}

const notificationOf = async ({ at, title, body, until, ringing }: WakeUp) => ({
  id: PREFIX + at,
  title: kitText(title),
  body: kitText(body),
  android: {
    ...KIT_LOOK,
    channelId: ringing ? await alarmChannel(ringing) : CHANNEL,
    ...(until && { timeoutAfter: Math.max(1, until - Math.max(at, Date.now())) }),
    ...(ringing && {
      // Without this, Android treats the channel's sound as a notification's, which a silent phone mutes.
      category: AndroidCategory.ALARM,
      loopSound: Number(Platform.Version) >= TIMEOUT_API_LEVEL,
      // Pressing the button removes the notification and ends its sound, without the app's help.
      actions: [{ title: ringing.stopLabel, pressAction: { id: 'stop' } }],
    }),
  },
});

let listener: Parameters<WakeUps['listen']>[0] | undefined;
let last = { at: 0, heardAt: 0 };

/** Called when a notification was shown. If it won't stay, shows a silent one that does. */
async function followUp(at: number, { id = '', title, body, android }: Notification): Promise<void> {
  const now = Date.now();
  // After being off, a phone shows all notifications that were due meanwhile. Only the first may ring.
  const isLate = at !== last.at && at < last.heardAt && last.heardAt <= now;
  last = { at, heardAt: now };
  if (isLate || android?.loopSound) {
    const silent = { groupId: TRACE, groupAlertBehavior: AndroidGroupAlertBehavior.SUMMARY };
    const look = { ...KIT_LOOK, ...silent, channelId: CHANNEL };
    await notifyKit.displayNotification({ id: TRACE, title, body, android: look });
  } else await notifyKit.cancelNotification(TRACE);
  if (isLate) await notifyKit.cancelNotification(id);
  for (const planned of await notifyKit.getTriggerNotificationIds()) {
    const isPast = (instantOf(planned) ?? now) < now;
    if (isPast && planned !== id) await notifyKit.cancelNotification(planned);
  }
}

async function hear({ type, detail: { notification } }: Event): Promise<void> {
  const at = instantOf(notification?.id);
  if (at === undefined || !notification) return;
  if (ANSWERS.includes(type)) listener?.('answered', at);
  if (type !== EventType.DELIVERED) return;
  listener?.('shown', at);
  await followUp(at, notification);
}

// The kit requires a handler for events in the background, and accepts only one.
notifyKit.onBackgroundEvent(hear);
notifyKit.onForegroundEvent(hear);

export const wakeUps: WakeUps = {
  canRing: async () => (await Notifications.getPermissionsAsync()).granted,
  async plan(planned) {
    for (const id of await notifyKit.getTriggerNotificationIds()) {
      const at = instantOf(id) ?? 0;
      // A notification that is already due isn't called off, because it is about to be shown.
      const isCalledOff = at > Date.now() && !planned.some((wakeUp) => wakeUp.at === at);
      if (isCalledOff) await notifyKit.cancelTriggerNotification(id);
    }
    for (const wakeUp of planned) {
      const notification = await notificationOf(wakeUp);
      if (wakeUp.at <= Date.now()) continue;
      // While the phone is idle, Android delays an alarm that soon follows another, unless it is an alarm
      // clock.
      const type = wakeUp.inPassing ? AlarmType.SET_EXACT_AND_ALLOW_WHILE_IDLE : AlarmType.SET_ALARM_CLOCK;
      await notifyKit.createTriggerNotification(notification, {
        type: TriggerType.TIMESTAMP,
        timestamp: wakeUp.at,
        alarmManager: { type },
      });
    }
  },
  show: async (wakeUp) => void (await notifyKit.displayNotification(await notificationOf(wakeUp))),
  async dismiss(at) {
    for (const id of [PREFIX + at, TRACE]) await notifyKit.cancelNotification(id);
  },
  listen(next) {
    listener = next;
  },
};
