import { CLOCK_LOST_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import type { LinkServices } from './services';
import { storedValue } from './storedValue';

const OFFSET_KEY = 'timer_cloud_offset_v1';
const PASSED_KEY = 'timer_cloud_passed_v1';
const LONGEST_TRIP_MS = 10 * SECOND_MS;
const BEST_LASTS_MS = 10 * MINUTE_MS;
const NATIVE_SLACK_MS = 200;
const CLOCK_SLACK_MS = SECOND_MS;

/** How far the server's clock is ahead of this device's. The last estimate serves a launch without a network. */
export function createServerClock({ now, steady, values, native }: LinkServices) {
  const stored = storedValue<number>(values, OFFSET_KEY);
  /** The latest instant in server time that this device knows to have passed. */
  const passed = storedValue<number>(values, PASSED_KEY);
  let offset: number | undefined;
  let best: { rtt: number; at: number } | undefined;
  let handedOver: number | undefined;
  /** How far the device's clock is ahead of the steady one. This changes only when the clock leaps. */
  let lead = now() - steady();

  function set(next: number): number {
    if (Math.round(next) !== offset) stored.set(Math.round(next));
    offset = Math.round(next);
    return offset;
  }

  /** As it was in the launch before, unless the clock was set back since. */
  function knownOffset(): number {
    const known = Number(stored.get()) || 0;
    const least = (Number(passed.get()) || 0) - now();
    return least > known && now() >= CLOCK_LOST_MS ? set(least) : known;
  }

  function serverOffset(): number {
    offset ??= knownOffset();
    const leap = now() - steady() - lead;
    lead += leap;
    if (Math.abs(leap) <= CLOCK_SLACK_MS) return offset;
    best = undefined;
    // A leap back is a clock that was set; one ahead may be the phone's sleep, and only the server can tell.
    return leap < 0 ? set(offset - leap) : offset;
  }

  function tellNative(): void {
    if (!best || !native.cloudTimerAvailable) return;
    handedOver = serverOffset();
    native.setCloudTimerOffset(handedOver, best.rtt, best.at);
  }

  /** False until a request was timed, and again after the device's clock leapt, as it does over a sleep. */
  function isMeasured(): boolean {
    serverOffset();
    return best !== undefined;
  }

  return {
    serverOffset,
    tellNative,
    isMeasured,

    /** The server's time as far as this device knows it, for the server's own clock may have stood still. */
    serverNow: () => (stored.get() === undefined ? 0 : Math.round(now() + serverOffset())),

    /** Whether a message that the server sent at that moment got here without delay. */
    isFresh: (serverNow: number) => now() + serverOffset() - serverNow <= LONGEST_TRIP_MS,

    /** Something happened here at that instant, in server time. */
    noteDeed: (at: number) => passed.set(Math.max(at, Number(passed.get()) || 0)),

    /** Learns from a request. False when its answer came so late that it tells nothing of now. */
    noteClock(serverNow: number, sentAt: number, receivedAt: number): boolean {
      const rtt = receivedAt - sentAt;
      if (rtt < 0 || rtt > LONGEST_TRIP_MS) return false;
      const measured = serverNow - (sentAt + receivedAt) / 2;
      // No trip explains more: the server's clock was set.
      const isSet = Math.abs(measured - serverOffset()) > rtt + CLOCK_SLACK_MS;
      if (best && rtt > best.rtt && receivedAt - best.at < BEST_LASTS_MS && !isSet) return true;
      best = { rtt, at: receivedAt };
      passed.set(serverNow);
      const next = set(measured);
      if (handedOver === undefined || Math.abs(next - handedOver) > NATIVE_SLACK_MS) tellNative();
      return true;
    },
  };
}
