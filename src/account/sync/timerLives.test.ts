/*
 * Plays scripted days on a phone and a laptop that lose signal, sign out or overlap, and checks
 * how many minutes of study are left on each day. Each story is a list of timed deeds, run
 * strictly in order against one simulated student. At the end the totals are compared with the
 * minutes written in the table and with the student's own expectation, and no fault may have been
 * recorded on the way.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { createStudent } from '../testing/testStudent';

let student: Awaited<ReturnType<typeof createStudent>>;

afterEach(async () => {
  await student.server.close();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

// With the true minutes of each day.
test.each<[story: string, minutes: number[], deeds: string]>([
  [
    'a pause without signal, and the app next opened 30 hours later',
    [60],
    `Wed 09:00 phone start
     Wed 09:30 phone offline
     Wed 10:00 phone pause
     Thu 16:00 phone online
     Thu 16:01 phone stop`,
  ],
  [
    'a pomodoro ended without signal in its first break',
    [25],
    `Wed 09:00 phone pomodoro
     Wed 09:10 phone offline
     Wed 09:27 phone stop
     Thu 16:00 phone online`,
  ],
  [
    'a pause without signal, and half an hour on the laptop next morning',
    [60, 30],
    `Wed 16:00 phone start
     Wed 16:30 phone offline
     Wed 17:00 phone pause
     Thu 09:00 laptop start
     Thu 09:30 laptop stop
     Thu 10:00 phone online`,
  ],
  [
    'a stop without signal, and one on the laptop that still ticks',
    [60],
    `Wed 09:00 phone start
     Wed 09:30 phone offline
     Wed 10:00 phone stop
     Wed 14:00 laptop stop
     Wed 15:00 phone online`,
  ],
  [
    'a pomodoro stopped without signal in its second block, and a run on the laptop that evening',
    [65],
    `Wed 09:00 phone pomodoro
     Wed 09:10 phone offline
     Wed 09:40 phone stop
     Wed 19:00 laptop start
     Wed 19:30 laptop stop
     Wed 20:00 phone online`,
  ],
  [
    'a stop on a phone that still shows the pause, after two more hours on the laptop',
    [150],
    `Wed 09:00 phone start
     Wed 09:30 phone pause
     Wed 09:31 phone offline
     Wed 10:00 laptop resume
     Wed 12:00 phone stop
     Wed 12:10 phone online`,
  ],
  [
    'half an hour in the evening and two in the morning, with a pause between',
    [30, 120],
    `Wed 20:00 phone start
     Wed 20:30 phone pause
     Thu 08:00 phone resume
     Thu 10:00 phone stop`,
  ],
  [
    'a break paused without signal, while the laptop has a run of its own',
    [85],
    `Wed 09:00 phone pomodoro
     Wed 09:25:30 phone offline
     Wed 09:26 laptop stop
     Wed 09:27 laptop start
     Wed 09:28 phone pause
     Wed 09:40 phone online
     Wed 09:41 phone look
     Wed 10:27 laptop stop`,
  ],
  [
    'two devices without signal that start within 20 seconds and both stop',
    [60],
    `Wed 08:00 phone offline
     Wed 08:00 laptop offline
     Wed 09:00 phone start
     Wed 09:00:20 laptop start
     Wed 10:00 phone stop
     Wed 10:00:20 laptop stop`,
  ],
  [
    'a run stopped after the sign-out, on a device that never comes back',
    [30],
    `Wed 09:00 phone start
     Wed 09:30 phone leave
     Wed 10:00 phone stop
     Wed 10:01 phone lost
     Fri 09:00 laptop look`,
  ],
  [
    'the auto-stop raised from 4 to 8 hours during a run of 6',
    [360],
    `Wed 07:00 phone limit 4
     Wed 08:00 phone start
     Wed 11:00 phone limit 8
     Wed 14:00 phone stop`,
  ],
])('%s', async (_, minutes, deeds) => {
  student = await createStudent();
  // One deed at a time, since each builds on the state that the one before left. Splitting keeps
  // the indentation of the later lines, so these reach the student with leading spaces.
  for (const deed of deeds.split('\n')) await student.live(deed);
  const { seconds, expected } = await student.finish();
  // Nothing is rounded, so a total that is one second off fails. Breaks don't count: the pomodoro
  // stopped at 09:40 gives 25 + 10 minutes, and the laptop's 30 make 65. Overlapping time counts
  // once: two runs of an hour, started 20 seconds apart, give 60 and not 120. A day without study
  // has no entry.
  expect(Object.values(seconds).map((sum) => sum / 60)).toEqual(minutes);
  // In the story with the lost phone, the run went on until 10:00, but just the 30 minutes before
  // the sign-out are held, so the two records are not compared there.
  if (!deeds.includes('lost')) expect(expected).toEqual(seconds);
  expect(student.faults).toEqual([]);
});
