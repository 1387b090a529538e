/*
 * Runs `startSync` on a fake clock and checks which events lead to a sync, how soon, and that none
 * does after the sign-out. The parts made in `start` write down in `deeds` what they are asked to
 * do. `deedsOf` empties that list, triggers an event, lets time pass and returns the list sorted,
 * so the tests compare what was done and not in which order. The engine itself is the real one,
 * but its exchanges run only when they are meant to fail.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createScope } from '@/core/accountScope';
import { createSignal } from '@/core/signal';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { server, serverReached } from '@/core/untilDone';
import type { AppVisibility } from '@/platform/appState';
import { dataChanged, savedOnServer } from '@/timer/signals';
import { accountStore } from '../useAccount';
import { startSync } from './startSync';

const visibilities = createSignal<AppVisibility>();
const changes = createSignal<string>();
/**
 * Read at the moment of each call, so a test can change the surroundings after the start.
 */
const outside = { isLinkOpen: false, isWell: true, visibility: 'active' };
let deeds: string[];
let signOut = () => {};

function start(unjudgedSince: number | null = null): void {
  const { scope, close } = createScope('user');
  signOut = close;
  startSync(scope, {
    // Every exchange goes through this queue.
    async turn(exchange: () => Promise<unknown>) {
      deeds.push('sync');
      // Runs the exchange only if it has to fail, as it does without a database.
      if (!outside.isWell) await exchange();
    },
    publish() {},
    appState: { current: () => outside.visibility, subscribe: visibilities.subscribe },
    timer: { getState: () => ({ unjudgedSince, showJudged: async () => deeds.push('show judged') }) },
    link: {
      isTimerLinkOpen: () => outside.isLinkOpen,
      subscribeTimerLinkChanges: changes.subscribe,
      setTimerLinkActive: (isInFront: boolean) => deeds.push(`link in front: ${isInFront}`),
      setTimerLinkEnabled: () => deeds.push('link on'),
    },
    dataChanged,
    savedOnServer,
  } as unknown as Parameters<typeof startSync>[1]);
}

/** Calls `happen`, and returns what is done within `withinMs`, in alphabetical order. */
async function deedsOf(happen: () => unknown, withinMs = 0): Promise<string[]> {
  deeds = [];
  happen();
  await vi.advanceTimersByTimeAsync(withinMs);
  return deeds.sort();
}

beforeEach(() => {
  vi.useFakeTimers();
  Object.assign(outside, { isLinkOpen: false, isWell: true, visibility: 'active' });
  accountStore.setState({ refreshPlan: async () => void deeds.push('fetch the record') });
});
afterEach(() => {
  outside.isWell = true;
  signOut();
  vi.useRealTimers();
});

const SYNC = ['show judged', 'sync'];
function changeAndLeave(): void {
  dataChanged.emit();
  visibilities.emit('background');
}

// The checks count from the launch, 2 s before the event. The one at 60 s finds 60 s passed, more
// than the 59 s it asks for. With the link open it asks for 299 s, so of five checks just the last
// one syncs.
test.each<[string, () => unknown, number, string[]]>([
  ['a change on this device', dataChanged.emit, 3 * SECOND_MS, SYNC],
  ['a session that the server has saved', () => savedOnServer.emit(Date.now()), 0, SYNC],
  ['a change elsewhere', () => changes.emit('sessions'), 0, SYNC],
  ['settings changed elsewhere', () => changes.emit('settings'), 0, ['fetch the record', ...SYNC]],
  ['the return to the app', () => visibilities.emit('active'), 0, ['link in front: true', ...SYNC]],
  ['the way to the background', () => visibilities.emit('background'), 0, ['link in front: false']],
  ['a change just before the way to the background', changeAndLeave, 0, ['link in front: false', ...SYNC]],
  ['the end of a minute', () => {}, MINUTE_MS, SYNC],
  ['the end of a minute after the clock was set back', () => vi.setSystemTime(0), MINUTE_MS, SYNC],
  [
    'the end of five minutes, while the server reports changes',
    () => (outside.isLinkOpen = true),
    5 * MINUTE_MS,
    SYNC,
  ],
])('%s is followed by a sync, until the sign-out', async (_, happen, withinMs, expected) => {
  // These 2 s let the first scheduled sync happen here, so that it isn't taken for an effect of
  // the event.
  await deedsOf(start, 2 * SECOND_MS);
  expect(await deedsOf(happen, withinMs)).toEqual(expected);
  await deedsOf(signOut);
  expect(await deedsOf(happen, withinMs)).toEqual([]);
});

test.each([
  [null, []],
  [1, SYNC],
])('a launch turns the link on, and syncs at once if a run is still unjudged', async (since, first) => {
  // With `null`, `startSync` doesn't ask for a sync yet, so this one comes from creating the
  // engine.
  const known = ['link in front: true', 'link on', 'sync'];
  expect(await deedsOf(() => start(since))).toEqual([...known, ...first].sort());
  expect(await deedsOf(() => {}, 2 * SECOND_MS)).toContain('sync');
});

test('in the background, only a failed sync is retried, at first within seconds, and none while the server can’t be reached', async () => {
  Object.assign(outside, { isLinkOpen: true, visibility: 'background' });
  await deedsOf(start, 2 * SECOND_MS);
  expect(await deedsOf(serverReached.emit, HOUR_MS)).toEqual([]);
  outside.isWell = false;
  await deedsOf(() => changes.emit('sessions'));
  expect(await deedsOf(() => {}, 2 * SECOND_MS)).toEqual(SYNC);
  const later = await deedsOf(() => {}, HOUR_MS);
  // The waits are 4, 8, 16 and 32 s, then 60 s each. That makes about 63 tries in the hour, with
  // two deeds per try, or 126.
  expect(later.length).toBeLessThan(130);
  expect(await deedsOf(() => {}, MINUTE_MS)).toEqual(SYNC);
  server.silence = 'certain';
  // The retry that was already scheduled still runs in this minute. Its failure schedules no
  // other, because the server now counts as silent.
  await deedsOf(() => {}, MINUTE_MS);
  expect(await deedsOf(() => {}, HOUR_MS)).toEqual([]);
  server.silence = undefined;
  // The failures are still counted, so the news that the server was reached schedules a sync after
  // 2 s.
  expect(await deedsOf(serverReached.emit, 2 * SECOND_MS)).toEqual(SYNC);
});
