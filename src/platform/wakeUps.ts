import * as Notifications from 'expo-notifications';
import notifyKit, {
  AlarmType,
  AndroidCategory,
  type Event,
  EventType,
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
  dismiss(at: number): Promise<void>;
  /** Hears when one is shown, and when the user has tapped it or sent it away; in the background too. */
  listen(listener: (what: 'shown' | 'answered', at: number) => void): void;
}

/** Whether they come, and may ring, while the app is closed. */
export const reachesClosedApp: boolean = true;

const PREFIX = 'wake-up-';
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
    channelId: ringing ? await alarmChannel(ringing) : 'study-breaks',
    ...(until && { timeoutAfter: Math.max(1, until - Math.max(at, Date.now())) }),
    ...(ringing && {
      // Without it, Android takes the channel's sound for a notification's, which a silent phone mutes.
      category: AndroidCategory.ALARM,
      loopSound: true,
      // A pressed button takes its notification away, and the sound with it, without the app's help.
      actions: [{ title: ringing.stopLabel, pressAction: { id: 'stop' } }],
    }),
  },
});

let listener: Parameters<WakeUps['listen']>[0] | undefined;

async function hear({ type, detail }: Event): Promise<void> {
  const at = instantOf(detail.notification?.id);
  if (at === undefined) return;
  if (type === EventType.DELIVERED) listener?.('shown', at);
  if (ANSWERS.includes(type)) listener?.('answered', at);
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
  dismiss: (at) => notifyKit.cancelNotification(PREFIX + at),
  listen(next) {
    listener = next;
  },
};
