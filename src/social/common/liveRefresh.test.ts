/*
 * Plays one screen's refreshing through on a fake clock and compares the log of reasons and
 * seconds.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { createSignal } from '@/core/signal';
import type { AppVisibility } from '@/platform/appState';
import { createLiveRefresh } from './liveRefresh';

afterEach(() => vi.useRealTimers());

test("refreshes every minute in the foreground, but not twice within 10 seconds unless the user's timer changes", () => {
  vi.useFakeTimers({ now: 0 });
  const [appState, own] = [createSignal<AppVisibility>(), createSignal()];
  const begin = createLiveRefresh({ appState, subscribeTimerStatus: own.subscribe });
  const runs: string[] = [];
  const refresh = (reason: string) => runs.push(`${reason} ${Date.now() / 1000}`);
  // Takes a point in time, not a duration, so it depends on the current fake clock.
  const at = (seconds: number) => vi.advanceTimersByTime(seconds * 1000 - Date.now());

  begin(refresh, false);
  at(60);
  const end = begin(refresh, true);
  // These runs at 115 are why the poll due at 120 is missing below.
  at(115);
  own.emit();
  own.emit();
  at(181);
  appState.emit('background');
  at(400);
  appState.emit('active');
  at(461);
  // The clock jumps back, leaving the last run in the future. Polling must go on regardless.
  vi.setSystemTime(0);
  at(60);
  end?.();
  at(999);
  own.emit();
  expect(runs).toEqual(['poll 60', 'own 115', 'own 115', 'poll 180', 'resume 400', 'poll 460', 'poll 59']);
});
