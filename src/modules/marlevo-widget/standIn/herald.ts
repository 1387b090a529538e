import { t } from '@/core/i18n';
import { logger } from '@/core/logger';
import { createQueue } from '@/core/queue';
import { SECOND_MS } from '@/core/time';
import type { AppStateService } from '@/platform/appState';
import type { openSound, Sound } from '@/platform/audio';
import type { WakeUp, WakeUps } from '@/platform/wakeUps';
import { alarmUri, DEFAULT_ALARM } from '../resources';
import type { Ending } from './endings';
import { builtInAlarm, ringingOf, textsOf } from './notices';

export interface Alarm {
  readonly at: number;
  /** '' for the default sound. */
  readonly uri: string;
  readonly subject: string;
}

export interface Outlets {
  readonly wakeUps: WakeUps;
  readonly openSound: typeof openSound;
  readonly appState: AppStateService;
  /** Whether JavaScript timers continue in the background, as they do in a browser. */
  readonly staysAwake: boolean;
}

export const RING_MS = 20 * SECOND_MS;

const isOwnSound = (uri: string) => /^(file|content):\/\//.test(uri);

/**
 * Notifies the user when a run, block or break ends. These notifications are scheduled with the system in
 * advance. The app plays an alarm itself only if no notification can.
 */
export function createHerald({ wakeUps, openSound, appState, staysAwake }: Outlets) {
  const queue = createQueue();
  let endings: readonly Ending[] = [];
  let planned: string | undefined;
  // The times of the alarms that the system rings.
  const handedOver = new Set<number>();
  const createdAt = Date.now();
  let alarm: Alarm | undefined;
  let playing: Pick<Sound, 'close'> | undefined;

  const inTurn = (task: () => Promise<void>) =>
    void queue(task).catch((error) => logger.error('[alarm] Telling the system failed:', error));
  // Alarms from before this launch were scheduled by an earlier process, and may have been stopped already.
  const isHandedOver = (at: number) => at < createdAt || handedOver.has(at);
  const isAwake = () => staysAwake || appState.current() === 'active';
  const playsItself = (uri: string) => isOwnSound(uri) && isAwake();

  /** Plays a sound, or the default if it can't be opened, like a file that was chosen on another device. */
  function play(uri: string, { loop, onEnd }: { loop?: boolean; onEnd?(): void }): Pick<Sound, 'close'> {
    let sound = openSound(isOwnSound(uri) ? uri : alarmUri(builtInAlarm(uri)), {
      loop,
      onEnd(failed) {
        if (!failed) return onEnd?.();
        sound.close();
        sound = openSound(alarmUri(DEFAULT_ALARM), { loop, onEnd });
        sound.play();
      },
    });
    sound.play();
    return { close: () => sound.close() };
  }

  function stopPlaying(): void {
    playing?.close();
    playing = undefined;
  }

  function wakeUpOf(ending: Ending, index: number): WakeUp {
    const { at, alarmUri: uri } = ending;
    const notice = { at, inPassing: ending.what === 'stopwatch', ...textsOf(ending) };
    return uri === undefined || playsItself(uri)
      ? { ...notice, until: endings[index + 1]?.at }
      : { ...notice, until: at + RING_MS, ringing: ringingOf(uri) };
  }

  function plan(): void {
    const all = endings.map(wakeUpOf);
    const key = JSON.stringify(all);
    if (key === planned) return;
    planned = key;
    inTurn(async () => {
      const now = Date.now();
      for (const at of handedOver) if (at > now || at + RING_MS < now) handedOver.delete(at);
      await wakeUps.plan(all).catch((error) => {
        planned = undefined;
        throw error;
      });
      for (const { at, ringing } of all) if (ringing && at > now) handedOver.add(at);
    });
  }

  /** Rings the alarm in the way that is possible now: by the app or by the system. */
  const sound = () =>
    inTurn(async () => {
      const canRing = await wakeUps.canRing();
      if (!alarm || (canRing && isHandedOver(alarm.at))) return;
      const { at, uri, subject } = alarm;
      if (playsItself(uri) || (!canRing && isAwake())) {
        playing ??= play(uri, { loop: true });
        return;
      }
      stopPlaying();
      if (!canRing || at + RING_MS <= Date.now()) return;
      handedOver.add(at);
      const texts = { title: t('home.alarm.title'), body: t('home.alarm.body', { subject }) };
      await wakeUps.show({ at, ...texts, until: at + RING_MS, ringing: ringingOf(uri) });
    });

  appState.subscribe(() => {
    if (endings.length > 0) plan();
    if (alarm) sound();
  });

  return {
    play,
    /** Schedules notifications for these ends. Call this whenever they may have changed. */
    announce(ahead: readonly Ending[]): void {
      endings = ahead;
      plan();
    },
    /** Whether a notification announced this end. A web page only shows any while it is open and hidden. */
    hasAnnounced: (at: number) => !staysAwake || (at >= createdAt && appState.current() !== 'active'),
    ring(next: Alarm): void {
      alarm = next;
      sound();
    },
    /** Ends the alarm. If its time is up, and the user hasn't stopped it, the notification stays. */
    silence(isAnswered: boolean): void {
      const at = alarm?.at;
      alarm = undefined;
      stopPlaying();
      if (isAnswered && at !== undefined) inTurn(() => wakeUps.dismiss(at));
    },
  };
}

export type Herald = ReturnType<typeof createHerald>;
