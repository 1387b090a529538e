import type { Sound } from '@/platform/audio';
import { type Alarm, type Herald, RING_MS } from './herald';

export interface Clock {
  now(): number;
  /** Runs the task once after `ms`. The returned function cancels it. */
  after(ms: number, task: () => void): () => void;
}

interface AlarmEvents {
  ringing(on: boolean): void;
  previewing(on: boolean): void;
}

/** Plays the focus alarm, and previews of its sounds, but never both at once. */
export function createStandInAlarm(herald: Herald, clock: Clock, tell: AlarmEvents) {
  let ringing: (Alarm & { cancelLimit(): void }) | undefined;
  let preview: Pick<Sound, 'close'> | undefined;

  function stopPreview(): void {
    if (!preview) return;
    preview.close();
    preview = undefined;
    tell.previewing(false);
  }

  function end(isAnswered: boolean): void {
    if (!ringing) return;
    ringing.cancelLimit();
    ringing = undefined;
    herald.silence(isAnswered);
    tell.ringing(false);
  }
  const stopAlarm = () => end(true);

  /** Rings until `RING_MS` after `alarm.at`. */
  function ring(alarm: Alarm): void {
    const leftMs = alarm.at + RING_MS - clock.now();
    if (leftMs <= 0) return;
    stopPreview();
    stopAlarm();
    ringing = { ...alarm, cancelLimit: clock.after(leftMs, () => end(false)) };
    herald.ring(alarm);
    tell.ringing(true);
  }

  return {
    ring,
    /** Since when the alarm has been ringing. Checks the clock, because timers stop in the background. */
    ringsSince: () => (ringing && clock.now() < ringing.at + RING_MS ? ringing.at : undefined),
    calls: {
      startAlarm: (uri: string, subject: string) => ring({ at: clock.now(), uri, subject }),
      stopAlarm,
      previewAlarm(uri: string): void {
        stopAlarm();
        preview?.close();
        preview = herald.play(uri, { onEnd: stopPreview });
        tell.previewing(true);
      },
      stopPreview,
    },
  };
}
