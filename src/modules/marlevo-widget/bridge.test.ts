/*
 * Checks that the widget bridge turns loose native data into well-typed values and that callers
 * get a fallback instead of an exception. One table feeds it good, broken and missing app lists;
 * the other runs the same calls with no module and with a module whose methods all throw.
 */
import { expect, test } from 'vitest';
import { createWidgetBridge } from './bridge';
import type { WidgetModule } from './types';

/**
 * Stands in for a module that has every method but fails in each, so no method has to be listed by
 * hand.
 */
const failing = new Proxy({} as WidgetModule, {
  // Reading a property succeeds and hands out a function; the error comes when that function is
  // called. Checks such as `typeof native?.pomodoro` therefore still see a function.
  get: () => () => {
    throw new Error('no answer');
  },
});

// The rows cover a list with a stray number, broken JSON, valid JSON that is not a list, and no
// value at all. The last three must read as an empty list.
test.each([
  ['["b",7,"a"]', ['b', 'a']],
  ['[broken', []],
  ['{}', []],
  [undefined, []],
])('the blocked apps %s read as %j', (apps, packages) => {
  // `enabled` is a number and `attempts` a string on purpose, so the test also covers their
  // conversion to `true` and 12.
  const getAppBlockerState = () => ({ enabled: 1, apps, attempts: '12' });
  const bridge = createWidgetBridge({ getAppBlockerState } as WidgetModule);
  // `toMatchObject` compares just the listed fields; the flags left out of the native state are
  // not checked here.
  expect(bridge.getAppBlockerState()).toMatchObject({ enabled: true, apps: packages, attempts: 12 });
  // The hold flag needs `setSilenceNotifications` as well, which this module lacks, so it stays
  // false although the blocker itself is available.
  expect([bridge.appBlockerAvailable, bridge.notificationHoldAvailable]).toEqual([true, false]);
});

// Both rows share one list of expectations, since a missing module and a failing one are meant to
// look almost the same to callers.
test.each([
  ['no module', undefined],
  ['a failing one', failing],
])('with %s, every call returns its fallback', async (_, module) => {
  const bridge = createWidgetBridge(module);
  // Has no expectation of its own: an exception escaping from here would fail the test.
  bridge.setWidgetState({ isRunning: true });
  // Calling `remove` straight away proves that a subscription comes back even when none could be
  // made.
  bridge.addWidgetActionListener(() => {}).remove();
  // The results are compared by position with the list below. Just `peekPendingStops` differs
  // between the rows: without a module there are no stops, so it gives an empty list, while a
  // failed read gives undefined.
  expect([
    bridge.getWidgetState(),
    bridge.peekPendingStops(),
    bridge.readPomo(),
    bridge.getWidgetCount('TimerWidgetProvider'),
    bridge.showTimerNotification({ subject: '', startEpochMs: 0, elapsedMs: 0, targetMs: 0, paused: false }),
    bridge.cancelNativeTimerNotification(),
    bridge.getFocusSoundState(),
    await bridge.pickAlarmSound(''),
  ]).toEqual([
    {},
    module ? undefined : [],
    undefined,
    0,
    false,
    false,
    { active: false, playing: false, soundId: '' },
    null,
  ]);
});
