/*
 * Checks the rules of the session draft: which day a link opens, how a day and clock time become
 * instants, which times are refused, and what a correction writes. Most tests are pure
 * calculations, while the last ones go through a test database to show what an update leaves
 * alone. All run in one fixed time zone at one fixed moment, and share the day start as a global
 * setting that is reset after each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { insertManualSession, updateSession } from '@/store/manualSessions';
import { getSessionById } from '@/store/queries';
import { testDatabase } from '@/store/testing/testDatabase';
import { type ClockTime, clockFromDate } from '@/ui/inputs/clockTime';
import { dayKeyFor, setDayStartMinutes } from '@/utils/dayKeys';
import { inZone, sessionOn } from '@/utils/testing/fixtures';
import { changesIn, draftOf, faultOf, findOverlap, newDraft, openingDay, spanOf } from './sessionDraft';

/**
 * A text without an offset is read as local time, so this must run after beforeEach has set the
 * zone. The tables therefore hold texts and convert them inside the tests.
 */
const at = (text: string) => new Date(text).getTime();
const clock = (text: string): ClockTime => clockFromDate(new Date(`2024-01-01T${text}`));
const draft = (day: string, time: string, minutes = 60) => ({
  ...newDraft('Maths', day),
  clock: clock(time),
  minutes,
});

beforeEach(() => {
  inZone('Europe/Berlin');
  // Only Date is faked; timers keep running, so asynchronous work isn't held up.
  vi.useFakeTimers({ toFake: ['Date'], now: at('2024-05-08T12:00') });
});
afterEach(() => {
  vi.useRealTimers();
  setDayStartMinutes(0);
});

// 2023-05-09 is 365 days before today. 2024-02-31 has the right form but is no real date, so it
// falls back to today like the malformed texts.
test.each([
  [undefined, '2024-05-08'],
  ['2024-05-01', '2024-05-01'],
  ['2024-05-09', '2024-05-08'],
  ['2001-01-01', '2023-05-09'],
  ['2024-02-31', '2024-05-08'],
  ['2024-5', '2024-05-08'],
  ['yesterday', '2024-05-08'],
])('a link to %s opens the form on %s', (wanted, day) => {
  expect(openingDay(wanted, '2024-05-08')).toBe(day);
});

// 02:30 is minute 150, before a day start of 240, so it belongs to the next calendar date; 04:00
// is exactly 240 and stays. On 31 March, adding nine hours to midnight would give 10:00 instead of
// 09:00, which is why the clock time is set directly.
test.each([
  [0, '2024-05-06', '02:30', '2024-05-06T02:30'],
  [240, '2024-05-06', '02:30', '2024-05-07T02:30'],
  [240, '2024-05-06', '04:00', '2024-05-06T04:00'],
  // In the nights of these rows, the clocks go forward or back.
  [240, '2024-03-30', '03:30', '2024-03-31T03:30'],
  [0, '2024-03-31', '09:00', '2024-03-31T09:00'],
  [0, '2024-10-27', '09:00', '2024-10-27T09:00'],
])('with a day start of %i minutes, %s at %s is %s', (dayStart, day, time, start) => {
  setDayStartMinutes(dayStart);
  const span = spanOf(draft(day, time));
  expect(span).toEqual({ start: at(start), end: at(start) + 3_600_000 });
  // The way back must give the same study day, or a saved session would be listed under another
  // day than the one chosen.
  expect(dayKeyFor(span.start)).toBe(day);
});

// An end at exactly midnight still belongs to the day, because the last millisecond before it
// counts. With the clock at 12:00, an end at 12:01 is tolerated and one at 12:02 is not. The last
// row breaks both rules and reports twoDays, which is checked first.
test.each([
  ['2024-05-07', '23:00', 60, 0, undefined],
  ['2024-05-07', '23:30', 60, 0, 'twoDays'],
  ['2024-05-07', '03:30', 60, 240, 'twoDays'],
  ['2024-05-08', '11:31', 30, 0, undefined],
  ['2024-05-08', '11:32', 30, 0, 'future'],
  ['2024-05-08', '23:30', 60, 0, 'twoDays'],
])('%s at %s for %i minutes, with day start %i: fault %s', (day, time, minutes, dayStart, fault) => {
  setDayStartMinutes(dayStart);
  expect(faultOf(spanOf(draft(day, time, minutes)), Date.now())).toBe(fault);
});

test('a session from another time zone may last as long as its day there', () => {
  // 22:00 in Berlin is 16:00 at this offset. Four hours end at 20:00 there but at 02:00 in Berlin,
  // so the same session without its offset spans two days.
  const stored = sessionOn('2024-05-07', 3600, 22 * 60, { utc_offset: -240 });
  expect(faultOf(spanOf({ ...draftOf(stored), minutes: 240 }), Date.now())).toBeUndefined();
  expect(faultOf(spanOf({ ...draftOf({ ...stored, utc_offset: null }), minutes: 240 }), Date.now())).toBe(
    'twoDays',
  );
});

test('the form shows and corrects a session from another time zone by the clocks there', () => {
  // 20:00 UTC on 6 May is 05:00 on 7 May at an offset of 540 minutes, though still 6 May in
  // Berlin.
  const start = Date.UTC(2024, 4, 6, 20);
  const there = { shown_start: start, end_time: start + 3_600_000, utc_offset: 540 };
  const stored = draftOf(sessionOn('2024-05-07', 3600, 0, there));
  expect(stored).toMatchObject({ day: '2024-05-07', clock: clock('05:00') });
  expect(spanOf(stored).start).toBe(start);
  expect(spanOf({ ...stored, clock: clock('05:30') }).start).toBe(start + 1_800_000);
});

// The sessions run from 10:30 to 11:30 and from 10:00 to 11:00. A span from 10:15 meets both, and
// the first in the list wins, not the earlier one. Spans that only touch an end or a start don't
// count, nor does a row without a start.
test('an overlap is the first other session that shares more than an instant', () => {
  const day = '2024-05-07';
  const late = sessionOn(day, 3600, 630, { id: 1 });
  const early = sessionOn(day, 3600, 600, { id: 2 });
  const unknown = sessionOn(day, 3600, 600, { id: 3, shown_start: null });
  const rows = [unknown, late, early];
  const overlap = (time: string, exceptId?: number) =>
    findOverlap(rows, spanOf(draft(day, time)), exceptId)?.id;
  expect(overlap('10:15')).toBe(1);
  expect(overlap('10:15', 1)).toBe(2);
  expect(overlap('11:30')).toBeUndefined();
  expect(overlap('09:00')).toBeUndefined();
});

// 1540 seconds are 25.7 minutes, shown as 26. Five seconds would round to 0, so they are raised to
// the minimum of 1.
test('a stored session is edited in whole minutes', () => {
  const row = sessionOn('2024-05-07', 1540, 607);
  expect(draftOf(row)).toEqual({ ...draft('2024-05-07', '10:07', 26), subject: 'All', stored: row });
  expect(draftOf({ ...row, duration: 5 })).toMatchObject({ minutes: 1 });
});

test.each([0, 1080])(
  'a session without a time of day keeps its day, with a day start of %i minutes',
  async (dayStart) => {
    setDayStartMinutes(dayStart);
    const db = await testDatabase();
    await db.run(`INSERT INTO sessions (date, duration, start_time, end_time, moved_to)
    VALUES ('2021-03-04', 600, 1614859260000, 1614859260000, 0)`);
    const opened = draftOf((await getSessionById(1, db))!);
    // The clock stays on the day's first minute, so even twelve hours fit: from 18:00, with a day
    // start of 1080, they end at 06:00.
    const longer = { ...opened, subject: 'Law', minutes: 720 };
    expect(faultOf(spanOf(longer), Date.now())).toBeUndefined();
    await updateSession(1, changesIn(longer, 'Limits'), db);
    const changed = { date: '2021-03-04', subject: 'Law', notes: 'Limits', duration: 43_200 };
    expect(await getSessionById(1, db)).toMatchObject({ ...changed, shown_start: null });
    // Only choosing another clock time gives the session a start; the longer duration above left
    // it null.
    await updateSession(1, changesIn({ ...opened, clock: clock('19:30'), minutes: 60 }, 'Limits'), db);
    expect(await getSessionById(1, db)).toMatchObject({
      date: '2021-03-04',
      shown_start: at('2021-03-04T19:30'),
    });
  },
);

test('times that the student doesn’t change stay as they are stored', () => {
  // The session spans 55:30 but its duration is 25:30. An untouched draft must keep the stored
  // end, while a new clock time gives an end of start plus the exact 1530 seconds, not the rounded
  // 26 minutes.
  const [start, end] = [at('2024-05-07T12:00:20'), at('2024-05-07T12:55:50')];
  const stored = draftOf({ ...sessionOn('2024-05-07', 1530), shown_start: start, end_time: end });
  expect(spanOf({ ...stored, subject: 'Piano' })).toEqual({ start, end });
  expect(spanOf({ ...stored, minutes: 30 })).toEqual({ start, end: start + 1_800_000 });
  expect(spanOf({ ...stored, clock: clock('13:00') }).end).toBe(at('2024-05-07T13:25:30'));
});

test('a correction keeps changes that sync brought after the form was opened', async () => {
  const db = await testDatabase();
  const start = at('2024-05-07T10:00');
  const id = await insertManualSession({ startTimeMs: start, durationSec: 3600, subject: 'All' }, db);
  const opened = draftOf((await getSessionById(id, db))!);
  // Stands for a change from another device; opened still holds the older row.
  await updateSession(id, { subject: 'Piano', notes: 'Scales' }, db);

  // The note passed here equals the one in the opened row, so it counts as unchanged and isn't
  // written over the newer one.
  await updateSession(id, changesIn({ ...opened, minutes: 30 }, null), db);
  expect(await getSessionById(id, db)).toMatchObject({ subject: 'Piano', notes: 'Scales', duration: 1800 });
  await updateSession(id, changesIn({ ...opened, subject: 'Law' }, null), db);
  expect(await getSessionById(id, db)).toMatchObject({ subject: 'Law', notes: 'Scales', duration: 1800 });
});
