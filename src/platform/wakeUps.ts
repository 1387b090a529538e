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

/** Sounds over and over at the alarm volume. */
export interface Ringing {
  /** The name of a raw resource. */
  readonly sound: string;
  readonly channelName: string;
  readonly stopLabel: string;
}

/** A notification for an instant, which the system shows whether the app lives or not. */
export interface WakeUp {
  readonly at: number;
  readonly title: string;
  readonly body: string;
  /** When it goes by itself. */
  readonly until?: number;
  /** Nobody waits for it: the phone doesn't call it its next alarm. */
  readonly inPassing?: boolean;
  readonly ringing?: Ringing;
}

export interface WakeUps {
  /** Whether a notification may ring now. */
  canRing(): Promise<boolean>;
  /** In place of all that are still to come. */
  plan(wakeUps: readonly WakeUp[]): Promise<void>;
  show(wakeUp: WakeUp): Promise<void>;
  /** The user knows of it. */
  dismiss(at: number): Promise<void>;
  /** Hears when one is shown, and when the user has tapped it or sent it away; in the background too. */
  listen(listener: (what: 'shown' | 'answered', at: number) => void): void;
}

/** Whether they come, and may ring, while the app is closed. */
export const reachesClosedApp: boolean = true;

const PREFIX = 'wake-up-';
const TRACE = 'trace';
const CHANNEL = 'study-breaks';
/** From here on a notification can go by itself. */
const TIMEOUT_API_LEVEL = 26;
const ANSWERS = [EventType.PRESS, EventType.ACTION_PRESS, EventType.DISMISSED];

const instantOf = (id = '') => (id.startsWith(PREFIX) ? Number(id.slice(PREFIX.length)) : undefined);

/** A channel's sound can't be changed, and the kit's own channels all sound at the notification volume. */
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
      // Without it, Android takes the channel's sound for a notification's, which a silent phone mutes.
      category: AndroidCategory.ALARM,
      loopSound: Number(Platform.Version) >= TIMEOUT_API_LEVEL,
      // A pressed button takes its notification away, and the sound with it, without the app's help.
      actions: [{ title: ringing.stopLabel, pressAction: { id: 'stop' } }],
    }),
  },
});

let listener: Parameters<WakeUps['listen']>[0] | undefined;
let last = { at: 0, heardAt: 0 };

/** What has just been shown leaves a silent notice if it won't stay itself. */
async function followUp(at: number, { id = '', title, body, android }: Notification): Promise<void> {
  const now = Date.now();
  // A phone that was off shows all that fell due meanwhile once it is on again. Only the first may ring.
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

// The kit demands a handler for what happens in the background, and takes only one.
notifyKit.onBackgroundEvent(hear);
notifyKit.onForegroundEvent(hear);

export const wakeUps: WakeUps = {
  canRing: async () => (await Notifications.getPermissionsAsync()).granted,
  async plan(planned) {
    for (const id of await notifyKit.getTriggerNotificationIds()) {
      const at = instantOf(id) ?? 0;
      // One that is due is on its way.
      const isCalledOff = at > Date.now() && !planned.some((wakeUp) => wakeUp.at === at);
      if (isCalledOff) await notifyKit.cancelTriggerNotification(id);
    }
    for (const wakeUp of planned) {
      const notification = await notificationOf(wakeUp);
      if (wakeUp.at <= Date.now()) continue;
      // While the phone rests, only an alarm clock may come a few minutes after another one.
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
