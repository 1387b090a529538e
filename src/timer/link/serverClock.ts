import { CLOCK_LOST_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import type { LinkServices } from './services';
import { storedValue } from './storedValue';

const OFFSET_KEY = 'timer_cloud_offset_v1';
const PASSED_KEY = 'timer_cloud_passed_v1';
const LONGEST_TRIP_MS = 10 * SECOND_MS;
const BEST_LASTS_MS = 10 * MINUTE_MS;
const NATIVE_SLACK_MS = 200;
const CLOCK_SLACK_MS = SECOND_MS;

/**
 * Estimates how far the server's clock is ahead of this device's. A launch without a network uses the last
 * estimate.
 */
export function createServerClock({ now, steady, values, native }: LinkServices) {
  const stored = storedValue<number>(values, OFFSET_KEY);
  /** The latest instant in server time that this device knows to have passed. */
  const passed = storedValue<number>(values, PASSED_KEY);
  let offset: number | undefined;
  let best: { rtt: number; at: number } | undefined;
  let handedOver: number | undefined;
  /**
   * How far the device's clock is ahead of the steady one. This changes noticeably only when the clock is
   * set, or after the device slept.
   */
  let lead = now() - steady();

  function set(next: number): number {
    if (Math.round(next) !== offset) stored.set(Math.round(next));
    offset = Math.round(next);
    return offset;
  }

  /**
   * Returns the last launch's offset. If the clock was set back since, but not lost, the offset is raised, so
   * that server time doesn't go back.
   */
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
    // If the clock leapt back, it was set. If it leapt ahead, the phone may just have slept, so the offset
    // stays until the next response from the server.
    return leap < 0 ? set(offset - leap) : offset;
  }

  function tellNative(): void {
    if (!best || !native.cloudTimerAvailable) return;
    handedOver = serverOffset();
    native.setCloudTimerOffset(handedOver, best.rtt, best.at);
  }

  /**
   * False until a request has been timed, and again after the device's clock leapt, as it does when the
   * device sleeps.
   */
  function isMeasured(): boolean {
    serverOffset();
    return best !== undefined;
  }

  return {
    serverOffset,
    tellNative,
    isMeasured,

    /**
     * The server's time as this device knows it; 0 if unknown. It is sent to the server, whose own clock may
     * have stood still.
     */
    serverNow: () => (stored.get() === undefined ? 0 : Math.round(now() + serverOffset())),

    /** Whether a message that the server sent at that moment got here without delay. */
    isFresh: (serverNow: number) => now() + serverOffset() - serverNow <= LONGEST_TRIP_MS,

    /** Notes that this instant, in server time, has passed: the student did something here then. */
    noteDeed: (at: number) => passed.set(Math.max(at, Number(passed.get()) || 0)),

    /**
     * Measures the offset from the times of a request and its response. Returns false if the response took so
     * long that its state may be outdated.
     */
    noteClock(serverNow: number, sentAt: number, receivedAt: number): boolean {
      const rtt = receivedAt - sentAt;
      if (rtt < 0 || rtt > LONGEST_TRIP_MS) return false;
      const measured = serverNow - (sentAt + receivedAt) / 2;
      // A difference larger than the round trip means that the server's clock was set.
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
