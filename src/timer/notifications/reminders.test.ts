/*
 * Checks which reminders end up scheduled, and with what texts, for a given moment. A map stands
 * in for the device's schedule: scheduling under an id replaces the entry and cancelling deletes
 * it, so its contents after a call are what would show if the app never ran again. Several tests
 * work out real dates from these entries, because a reminder may be a weekly trigger or a single
 * one some seconds away.
 */
import { expect, test } from 'vitest';
import type { NotificationDevice, NotificationRequest } from '@/platform/notifications';
import { dayKeyFor, daysBetween, setDayStartMinutes, shiftDay } from '@/utils/dayKeys';
import { createReminders, previewReminderContent } from './reminders';

/**
 * The clock stands still at `now`, so the seconds of a single trigger can be turned back into an
 * exact date. 1 January 2026, the default, is a Thursday.
 */
function openService(now = new Date(2026, 0, 1, 12)) {
  const scheduled = new Map<string, NotificationRequest>();
  const device: Partial<NotificationDevice> = {
    schedule: async (request) => void scheduled.set(request.id ?? '', request),
    cancelScheduled: async (id) => void scheduled.delete(id),
    dismiss: async () => {},
  };
  return { scheduled, service: createReminders(device as NotificationDevice, () => now.getTime()) };
}

/**
 * Empty masks allow all weekdays, so by default seven reminders are planned.
 */
const weekly = { enabled: true, time: '08:00', days: '', studyDays: '' };

// An empty time falls back to 20:00, parts that are too large are clamped to 23 and 59, and parts
// that aren't numbers become 0.
test.each([
  ['', 20, 0],
  ['7:5', 7, 5],
  ['25:70', 23, 59],
  ['noon', 0, 0],
])('reminders at "%s" come at %i:%i', async (time, hour, minute) => {
  const { scheduled, service } = openService();
  await service.syncDailyStudyReminders({ ...weekly, time });
  // The id counts weekdays from 0 for Sunday, but the trigger counts from 1.
  expect(scheduled.get('study-reminder-0')?.trigger).toEqual({ weekday: 1, hour, minute });
});

test('reminders come on study days that are reminder days', async () => {
  const { scheduled, service } = openService();
  // The first mask allows 0, 2, 4 and 6. The second has five characters, so 5 and 6 are missing
  // and count as not allowed, which leaves 0, 2 and 4.
  await service.syncDailyStudyReminders({ ...weekly, days: '1010101', studyDays: '11111' });
  expect([...scheduled.keys()]).toEqual(['study-reminder-0', 'study-reminder-2', 'study-reminder-4']);
  await service.syncDailyStudyReminders({ ...weekly, enabled: false });
  expect(scheduled.size).toBe(0);
});

test('a run skips only the reminder that would disturb it, even if the app never runs again', async () => {
  const now = new Date(2026, 0, 1, 12);
  const { scheduled, service } = openService(now);
  const evenings = { ...weekly, time: '20:00' };
  // The run ends a minute before the reminder at 20:00, so the weekly form can stay for all days.
  await service.syncDailyStudyReminders({ ...evenings, heldUntil: new Date(2026, 0, 1, 19, 59).getTime() });
  const usual = [0, 1, 2, 3, 4, 5, 6].map((weekday) => `study-reminder-${weekday}`);
  expect([...scheduled.keys()]).toEqual(usual);

  // Now Thursday's reminder at 20:00 falls within the run. A weekly trigger can't skip one week,
  // so `study-reminder-4` goes and four single reminders take its place, on 8, 15, 22 and 29
  // January.
  await service.syncDailyStudyReminders({ ...evenings, heldUntil: new Date(2026, 0, 1, 20, 1).getTime() });
  const [first, ...later] = [...scheduled.values()].flatMap(({ trigger }) =>
    trigger && 'afterSeconds' in trigger ? new Date(now.getTime() + trigger.afterSeconds * 1000) : [],
  );
  expect([first, later.length]).toEqual([new Date(2026, 0, 8, 20), 3]);
  expect(usual.filter((id) => !scheduled.has(id))).toEqual(['study-reminder-4']);

  // Without a hold, the weekly reminder returns and the single ones are cancelled. It is added to
  // the map last, hence the sorting.
  await service.syncDailyStudyReminders(evenings);
  expect([...scheduled.keys()].sort()).toEqual(usual);
});

// The saver is due at 19:00 and needs at least 60 s of notice: 18:58:59 leaves 61 s, 18:59:01 only
// 59 s.
test.each([
  ['18:58:59', 61],
  ['18:59:01', undefined],
  // The study day ends at 4:00. By the evening, a streak that wasn't kept up before then is over.
  ['03:59:00', undefined],
  ['04:00:00', 15 * 3600],
])('a streak saver that is scheduled at %s shows after %s s', async (time, seconds) => {
  setDayStartMinutes(4 * 60);
  const { scheduled, service } = openService(new Date(`2026-03-03T${time}`));
  await service.scheduleStreakSaverReminder(3);
  // For `undefined` seconds the `&&` gives `undefined`, which matches a saver that isn't
  // scheduled.
  expect(scheduled.get('streak-saver')?.trigger).toEqual(seconds && { afterSeconds: seconds });
});

test.each([
  ['20:00', false, [0]],
  ['20:00', true, [0, 1]],
  // The study day ends two hours after this reminder.
  ['02:00', true, [0, 1]],
])('a reminder at %s (studied: %s) names the streak only %j days ahead', async (time, hasStudied, days) => {
  setDayStartMinutes(4 * 60);
  const naming = new Set<number>();
  // A body names the streak only if weekday plus day of the year is divisible by 3, so one date
  // isn't enough. On Saturday 3 January, 6 + 3 = 9 does it.
  for (let date = 1; date <= 14; date++) {
    const now = new Date(2026, 0, date, 12);
    const { scheduled, service } = openService(now);
    await service.syncDailyStudyReminders({ ...weekly, time, streak: 5, hasStudied });
    // The reminders that show if the app never runs again.
    const shown = [...scheduled.values()].flatMap(({ body, trigger }) => {
      if (!trigger || 'afterSeconds' in trigger)
        return { day: dayKeyFor(now.getTime() + 1000 * (trigger?.afterSeconds ?? 0)), body };
      // Finds the first time the weekly trigger fires after `now`, then adds three more weeks, to
      // cover the span in which single reminders might collide with it.
      const next = new Date(now);
      next.setHours(trigger.hour, trigger.minute, 0, 0);
      while (next <= now || next.getDay() !== trigger.weekday - 1) next.setDate(next.getDate() + 1);
      return [0, 1, 2, 3].map((week) => ({ day: shiftDay(dayKeyFor(next), 7 * week), body }));
    });
    const ahead = shown.map(({ day, body }) => ({ body, days: daysBetween(dayKeyFor(now), day) }));
    // No two reminders may fall on the same study day, which would happen if a weekly one stayed
    // beside its single replacements.
    expect(new Set(ahead.map(({ days }) => days)).size).toBe(ahead.length);
    for (const { body, days } of ahead) if (/5.day/.test(body)) naming.add(days);
  }
  expect([...naming].sort()).toEqual(days);
});

test('the texts change from day to day, and some name the streak', async () => {
  const { scheduled, service } = openService();
  await service.syncDailyStudyReminders({ ...weekly, streak: 5 });
  expect(scheduled.get('study-reminder-0')).toMatchObject({
    title: '🌅 Rise & study',
    body: expect.not.stringContaining('5'),
  });
  // Having studied today keeps the streak alive through tomorrow. Friday 2 January is weekday 5
  // with seed 1, and 6 is divisible by 3, so its text names the streak.
  await service.syncDailyStudyReminders({ ...weekly, streak: 5, hasStudied: true });
  expect(scheduled.get('study-reminder-5')?.body).toContain('5-day roll');
  // Both previews use weekday 0 and seed 0, so only the part of the day can make the titles
  // differ.
  expect(previewReminderContent('08:00').title).not.toBe(previewReminderContent('18:00').title);
});
