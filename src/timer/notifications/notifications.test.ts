/*
 * Checks the notification service without a real device: a helper builds it on fakes that record
 * what the service hands them, and each test then asserts on those records. The clock starts at 0
 * and moves only while the permission is being requested, which makes both dialog timing and the
 * timer's clock values exact.
 */
import { expect, test } from 'vitest';
import { createWidgetBridge } from '@/modules/marlevo-widget';
import type { NotificationDevice, PermissionAnswer, ShownNotification } from '@/platform/notifications';
import type { OngoingNotification } from '@/platform/ongoingNotification';
import { createNotifications } from './notifications';

/**
 * Every call builds a service with its own clock and records, so the tests share no suppression,
 * open chat or permission state. `tookMs` is how long the faked permission request lasts.
 */
function openService({
  answer = { status: 'denied', canAskAgain: true } as PermissionAnswer,
  tookMs = 0,
} = {}) {
  let time = 0;
  // The service replaces this on creation by registering its filter. The returned `shows` reads
  // the variable at call time, so it asks the registered filter.
  let shows: (notification: ShownNotification) => boolean = () => true;
  const outcomes: unknown[] = [];
  const ongoing: OngoingNotification[] = [];
  const device: Partial<NotificationDevice> = {
    setForegroundFilter(filter) {
      shows = filter;
    },
    getPermission: async () => answer,
    async requestPermission() {
      time += tookMs;
      return answer;
    },
    getShown: async () => [],
  };
  const service = createNotifications({
    device: device as NotificationDevice,
    ongoing: {
      show: async (notification) => void ongoing.push(notification),
      cancel: async () => {},
      deleteChannel: async () => {},
    },
    bridge: createWidgetBridge(),
    track: (_, values) => outcomes.push(values?.outcome),
    now: () => time,
  });
  return { service, outcomes, ongoing, shows: (id: string, data = {}) => shows({ id, data }) };
}

test('in the open app, a run hides all notifications but its own, and an open chat those of its messages', () => {
  const { service, shows } = openService();
  service.setOpenChat('maths');
  expect(shows('1', { type: 'group_chat', groupId: 'maths' })).toBe(false);
  expect(shows('1', { type: 'group_chat', groupId: 'physics' })).toBe(true);
  service.setSessionNotificationsSuppressed(true);
  expect(shows('1', { type: 'group_chat', groupId: 'physics' })).toBe(false);
  expect(shows('study-reminder-1')).toBe(false);
  expect(shows('study-timer')).toBe(true);
});

test('a refusal that comes too fast for a dialog means that only the system settings help', async () => {
  // 800 ms still counts as too fast and 801 ms as a dialog that the user answered, so these two
  // cases pin both sides of the limit.
  const fast = openService({ tookMs: 800 });
  const answer = await fast.service.requestNotificationPermissionFromUser('settings_banner');
  expect(answer).toEqual({ state: 'blocked', dialogShown: false });
  const slow = openService({ tookMs: 801 });
  expect(await slow.service.requestNotificationPermissionFromUser('settings_banner')).toEqual({
    state: 'askable',
    dialogShown: true,
  });
  // Primed twice, yet the expected record below holds a single outcome, so the second call must
  // not track again.
  const blocked = openService({ answer: { status: 'denied', canAskAgain: false } });
  await blocked.service.primeNotifications('timer_start');
  await blocked.service.primeNotifications('timer_start');
  expect([fast, slow, blocked].map(({ outcomes }) => outcomes)).toEqual([
    ['blocked'],
    ['denied'],
    ['blocked'],
  ]);
});

test('the ongoing notification counts by itself, and in a pause shows what is left', async () => {
  const { service, ongoing } = openService();
  service.setDefaultSubjectLabel('Everything');
  // At time 0 with 180,000 ms elapsed, a target of 600,000 leaves 420,000. A target of 0 makes it
  // a stopwatch that began at -180,000 and ends at the cap, 900,000 - 180,000 = 720,000.
  await service.startTimerNotification('All', 180_000, 600_000, 900_000);
  await service.startTimerNotification('All', 180_000, 0, 900_000);
  await service.pauseTimerNotification('All', 180_000, 600_000);
  expect(ongoing).toMatchObject([
    {
      id: 'study-timer',
      title: '⏳ Focus timer: Everything',
      clock: { direction: 'down', at: 420_000, until: 420_000 },
    },
    { id: 'study-timer', clock: { direction: 'up', at: -180_000, until: 720_000 } },
    { id: 'study-timer', body: 'Paused · 00:07:00 remaining' },
  ]);
});
