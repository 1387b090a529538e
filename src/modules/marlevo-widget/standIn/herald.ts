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
  /** '' is the default. */
  readonly uri: string;
  readonly subject: string;
}

export interface Outlets {
  readonly wakeUps: WakeUps;
  readonly openSound: typeof openSound;
  readonly appState: AppStateService;
  /** The script's timers go on while the app is out of view, as a page's do. */
  readonly staysAwake: boolean;
}

export const RING_MS = 20 * SECOND_MS;

const isOwnSound = (uri: string) => /^(file|content):\/\//.test(uri);

/**
 * Makes ends known to the user. The system does that, from a plan that it is given ahead; the app plays an alarm
 * itself only where no notification can.
 */
export function createHerald({ wakeUps, openSound, appState, staysAwake }: Outlets) {
  const queue = createQueue();
  let endings: readonly Ending[] = [];
  let planned: string | undefined;
  // The instants at which the system rings.
  const handedOver = new Set<number>();
  const createdAt = Date.now();
  let alarm: Alarm | undefined;
  let playing: Pick<Sound, 'close'> | undefined;

  const inTurn = (task: () => Promise<void>) =>
    void queue(task).catch((error) => logger.error('[alarm] Telling the system failed:', error));
  // What fell due before the app started was planned by an earlier process, and may have been stopped already.
  const isHandedOver = (at: number) => at < createdAt || handedOver.has(at);
  const isAwake = () => staysAwake || appState.current() === 'active';
  const playsItself = (uri: string) => isOwnSound(uri) && isAwake();

  /** A sound that can't be opened, like a file chosen on another device, gives way to the default. */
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

  /** Has the alarm heard in the way that is open now. */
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
    /** Takes all that lies ahead, whenever that may have changed. */
    announce(ahead: readonly Ending[]): void {
      endings = ahead;
      plan();
    },
    /** Whether a notification tells of what has just been settled. A page's do only while it is open and hidden. */
    hasAnnounced: (at: number) => !staysAwake || (at >= createdAt && appState.current() !== 'active'),
    ring(next: Alarm): void {
      alarm = next;
      sound();
    },
    /** After its time, what it tells of stays to be read. */
    silence(isAnswered: boolean): void {
      const at = alarm?.at;
      alarm = undefined;
      stopPlaying();
      if (isAnswered && at !== undefined) inTurn(() => wakeUps.dismiss(at));
    },
  };
}

export type Herald = ReturnType<typeof createHerald>;
