/*
 * Plays whole days of study on several devices, each told as a short script, and checks how much
 * time every subject has in the end. A story runs against a student with a server of its own:
 * `play` carries out the deeds, `finish` returns the stored sessions, and these are added up and
 * written in the same notation as the `studied` column. Where runs overlap, the expected totals
 * count each instant only once. The student also collects surprises along the way, and a single
 * one fails the story even if the totals are right.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { SECOND_MS } from '@/core/time';
import { clockText, createStudent } from '../testing/testStudent';

/**
 * Kept outside the test so that `afterEach` can close the server even when an expectation fails.
 * The stories must therefore run one after another: a second student would take this place before
 * the first one's server is closed.
 */
let student: Awaited<ReturnType<typeof createStudent>>;

// Stubbed globals and faked timers outlast a test unless they are undone, and would reach into the
// next story.
afterEach(async () => {
  await student.server.close();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

/**
 * Each with what was studied, and what the student does on which device. The first day is a Wednesday. Whoever taps a
 * button or reads a screen has the device in hand for five seconds before; "open" leaves it open on the desk.
 */
test.each<[story: string, studied: string, deeds: string]>([
  [
    'a glance at a phone without net, three hours after the laptop’s stop',
    'Maths 1:00',
    `09:00 phone start Maths
     09:01 phone offline
     10:00 laptop stop
     13:00 phone shows Maths 4:00
     13:10 phone online
     13:15 phone shows nothing`,
  ],
  [
    'twenty minutes of History in flight mode, beside the laptop’s Maths',
    'Maths 3:40, History 0:20',
    `12:00 phone offline
     13:00 laptop start Maths
     14:00 phone start History
     14:20 phone stop
     16:30 phone online
     16:31 phone shows Maths 3:11
     17:00 laptop shows Maths 3:40
     17:00 laptop stop`,
  ],
  [
    'a phone in flight mode times the whole day, and the laptop an hour at noon',
    'Maths 7:00, History 1:00',
    `08:00 phone offline
     09:00 phone start Maths
     12:00 laptop start History
     13:00 laptop stop
     17:00 phone stop
     17:10 phone online`,
  ],
  [
    'a run begun by mistake beside another one, and deleted',
    'Maths 4:00',
    `12:00 phone offline
     13:00 laptop start Maths
     14:00 phone start History
     17:00 laptop stop
     17:01 phone stop
     17:02 phone delete
     17:10 phone online`,
  ],
  [
    'a deleted session, whose stop arrives hours later',
    'nothing',
    `09:00 phone start Maths
     09:01 phone offline
     10:00 phone stop
     12:00 laptop stop
     12:01 laptop delete
     15:00 phone online`,
  ],
  [
    'the same, and the phone goes on after the laptop’s stop',
    'nothing',
    `09:00 phone start Maths
     09:01 phone offline
     10:00 laptop stop
     10:01 laptop delete
     10:30 phone stop
     15:00 phone online`,
  ],
  [
    'the phone in flight mode is back only after the laptop’s stop',
    'Maths 3:40, History 0:20',
    `12:00 phone offline
     13:00 laptop start Maths
     14:00 phone start History
     14:20 phone stop
     17:00 laptop shows Maths 4:00
     17:00 laptop stop
     18:00 phone online`,
  ],
  [
    'three devices at once, and each instant goes to the run begun last',
    'Maths 2:00, History 0:45, Art 0:15',
    `08:00 phone offline
     08:00 tablet offline
     09:00 laptop start Maths
     10:00 phone start History
     10:30 tablet start Art
     10:45 tablet stop
     11:00 phone stop
     12:00 laptop stop`,
  ],
  [
    'a run that goes on for an hour after the one beside it',
    'Maths 1:00, History 2:00',
    `08:00 phone offline
     09:00 laptop start Maths
     10:00 phone start History
     11:00 laptop stop
     12:00 phone stop`,
  ],
  [
    'a pause of the later run, in which the earlier one goes on',
    'Maths 2:30, History 0:30',
    `08:00 phone offline
     09:00 laptop start Maths
     10:00 phone start History
     10:20 phone pause
     10:50 phone resume
     11:00 phone stop
     12:00 laptop stop`,
  ],
  [
    'a countdown that runs out in the bag, beside the laptop’s stopwatch',
    'Maths 1:35, History 0:25',
    `08:00 phone offline
     09:00 laptop start Maths
     10:00 phone start History 25
     11:00 laptop stop
     11:30 phone shows nothing`,
  ],
  [
    'a countdown keeps its end, whatever it lost',
    'Maths 0:50, History 0:10',
    `08:00 phone offline
     09:00 laptop start Maths 60
     09:20 phone start History
     09:30 phone stop
     09:35 phone online
     09:36 phone look
     09:40 laptop shows Maths 0:20 left
     10:01 laptop shows nothing`,
  ],
  [
    'a stopwatch forgotten in flight mode, and an hour on the laptop',
    'Maths 2:00, History 1:00',
    `08:00 phone offline
     09:00 phone start Maths
     11:00 laptop start History
     12:00 laptop stop
     Thu 08:00 phone shows nothing`,
  ],
  [
    'a stopwatch that is forgotten for good ends at its limit',
    'Maths 4:00',
    `08:00 phone limit 4
     09:00 phone start Maths
     Thu 08:00 phone shows nothing`,
  ],
  [
    'a stopwatch reaches its limit before the next run begins',
    'Maths 4:00, History 1:00',
    `08:00 phone limit 4
     08:01 phone offline
     08:10 phone start Maths
     13:00 laptop start History
     14:00 laptop stop
     15:00 phone shows nothing`,
  ],
  [
    'a run begun in flight mode takes the place of the laptop’s',
    'Maths 1:00, History 0:40',
    `08:00 phone offline
     09:00 laptop start Maths
     10:00 phone start History
     10:20 phone online
     10:21 phone look
     10:30 laptop shows History 0:30
     10:40 phone stop
     10:45 laptop shows nothing`,
  ],
  [
    'the same, but the laptop has no net by then, and is stopped by hand',
    'Maths 2:00, History 0:30',
    `08:00 phone offline
     09:00 laptop start Maths
     09:30 laptop offline
     10:00 phone start History
     10:20 phone online
     10:21 phone look
     10:30 phone stop
     11:30 laptop stop
     12:00 laptop online`,
  ],
  [
    'a run begun in flight mode takes the place of a pomodoro cycle',
    'Maths 0:10, History 0:50',
    `08:00 phone offline
     09:00 laptop pomodoro Maths
     09:10 phone start History
     09:20 phone online
     09:21 phone look
     09:50 laptop shows History 0:40
     10:00 laptop stop`,
  ],
  [
    'ten minutes in flight mode beside a pomodoro cycle',
    'Maths 0:40, History 0:10',
    `08:00 phone offline
     09:00 laptop pomodoro Maths
     09:10 phone start History
     09:20 phone stop
     09:57 laptop shows break
     09:58 laptop stop`,
  ],
  [
    'History in the break of a cycle on another device',
    'Maths 0:50, History 0:04',
    `08:00 phone offline
     09:00 laptop pomodoro Maths
     09:25 phone start History
     09:29 phone stop
     09:57 laptop stop`,
  ],
])('%s', async (_, studied, deeds) => {
  student = await createStudent({ subjects: ['Maths', 'History', 'Art'] });
  // The deeds must be in order of time, and a day such as "Thu" is written only where the script
  // leaves the first one. Two examples of how the totals come about: a countdown of 60 minutes
  // begun at 09:00 still ends at 10:00 after losing 09:20 to 09:30 to History, which leaves Maths
  // 0:50. A stopwatch with a limit of 4 hours, begun at 09:00 and forgotten, counts until 13:00,
  // which gives Maths 4:00.
  await student.play(deeds);
  const { rows } = await student.finish();
  // Adds up by subject and not by run, so it doesn't matter how many rows a run was split into. In
  // the story with the pause, Maths has 09:00 to 10:00, 10:20 to 10:50 and 11:00 to 12:00: 3600 +
  // 1800 + 3600 = 9000 seconds, or 2:30.
  const seconds = new Map<string, number>();
  for (const { date, subject, duration } of rows) {
    // Any date but the first day's gets the prefix. No story expects "Thu" in its totals, so a
    // session filed under a wrong day fails instead of blending into the sum.
    const day = date === '2026-03-04' ? '' : 'Thu ';
    seconds.set(day + subject, (seconds.get(day + subject) ?? 0) + duration);
  }
  // A `Map` keeps the order of insertion, so `studied` has to name the subjects in the order in
  // which `finish` first returns them. Durations are in seconds, while `clockText` is given
  // milliseconds.
  const stored = [...seconds].map(([name, sum]) => `${name} ${clockText(sum * SECOND_MS, SECOND_MS)}`);
  // Without rows the joined text is empty and becomes "nothing", which the stories of deleted
  // sessions expect. Comparing arrays shows the totals and the surprises together when a story
  // fails.
  expect([stored.join(', ') || 'nothing', ...student.surprises]).toEqual([studied]);
});
