/*
 * Replays a student's day on simulated devices and checks what the phone shows when it wakes at
 * 11:00 with a timer state that may be out of date. The table-driven test plays a story, then
 * opens the phone and samples its state for 20 seconds, so that passing wrong totals are caught as
 * well as the final one. The last test covers a celebration that must survive a first opening on a
 * dead connection. Both tests put their student in a shared variable, through which the cleanup
 * reaches the server.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { studiedToday } from '@/timer/selectors';
import { clockText, createStudent } from '../../testing/testStudent';

let student: Awaited<ReturnType<typeof createStudent>>;

afterEach(async () => {
  await student.server.close();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

// Each story has what the phone shows as today's total after it is opened at 11:00, one value after the
// other, and the session that it celebrates.
const STORIES: [story: string, shown: string, deeds: string][] = [
  [
    'blocks after the cycle was stopped on the laptop',
    '0:00, 0:09',
    `09:00 phone pomodoro Maths
     09:09 laptop stop`,
  ],
  [
    'blocks after the cycle was paused on the laptop, the app being closed',
    '0:00, 0:09',
    `09:00 phone pomodoro Maths
     09:01 phone close
     09:09 laptop pause`,
  ],
  [
    'the rest of a countdown that was stopped on the laptop',
    '0:00, 0:09',
    `09:00 phone start Maths 100
     09:09 laptop stop`,
  ],
  [
    'the rest of a countdown that was stopped on the laptop, where History came next',
    '0:00, 1:09',
    `09:00 phone start Maths 100
     09:09 laptop stop
     09:10 laptop start History
     10:10 laptop stop`,
  ],
  [
    'blocks after the cycle was stopped on the laptop, glanced at a minute ago,',
    '0:00, 0:09',
    `09:00 phone pomodoro Maths
     09:09 laptop stop
     10:59 phone open
     10:59 phone shut`,
  ],
  [
    'blocks after the cycle was stopped on the laptop, and was opened before it had signal,',
    '1:40, 0:09',
    `09:00 phone pomodoro Maths
     09:09 laptop stop
     10:50 phone offline
     10:59 phone open
     11:00 phone online`,
  ],
  [
    'blocks after the cycle was stopped on the laptop, where History begins at once,',
    '0:00, 0:09',
    `09:00 phone pomodoro Maths
     09:09 laptop stop
     11:00 phone start History at once`,
  ],
  [
    'blocks after the cycle was stopped on the laptop, where the last session is corrected at once,',
    '0:05, 0:14',
    `08:00 laptop start History
     08:30 laptop stop
     09:00 phone pomodoro Maths
     09:09 laptop stop
     11:00 phone correct 5 at once`,
  ],
  [
    'two blocks, and is stopped at once in the third, which reaches the goal,',
    '1:00, 2:05, celebrates 0:15 and the goal',
    `08:00 laptop start History
     09:00 laptop stop
     09:45 phone pomodoro Maths
     11:00 phone stop at once`,
  ],
  ['a countdown that ran out', '0:00, 1:40, celebrates 1:40', '09:00 phone start Maths 100'],
  [
    'a countdown that ran out without signal',
    '1:40, celebrates 1:40',
    `09:00 phone start Maths 100
     09:01 phone offline`,
  ],
  [
    'a countdown that no other device knows',
    '1:00, celebrates 1:00',
    `08:59 phone offline
     09:00 phone start Maths 60
     10:59 phone online`,
  ],
  [
    'a run that was paused, resumed and stopped on the notification without signal',
    '0:50',
    `09:00 phone start Maths
     09:20 phone offline
     09:30 phone taps pause
     09:40 phone taps resume
     10:00 phone taps stop
     10:30 phone online`,
  ],
];

// Each story runs three times, with 40, 400 and 2000 ms per request, because the order in which
// answers arrive must not change what the student sees.
test.each(STORIES.flatMap((story) => [40, 400, 2000].map((tripMs) => [tripMs, ...story] as const)))(
  'with %i ms for each request, a phone that has slept through %s shows %s',
  async (tripMs, _, expected, deeds) => {
    student = await createStudent({ subjects: ['Maths', 'History'] });
    const { devices, play, live, firstDay } = student;
    // Set before the story is played, so its own requests are already this slow.
    for (const { net } of devices.values()) net.tripMs = tripMs;
    await play(deeds);
    // A set keeps the order of first appearance and drops repeats, so 200 samples shrink to the
    // few distinct values. A return to an earlier value leaves no trace.
    const shown = new Set<string>();
    // Samples every 100 ms from 11:00:00 to 11:00:19.9; a wrong total that shows for a shorter
    // time can slip between two looks.
    for (let ms = 0; ms < 20 * SECOND_MS; ms += SECOND_MS / 10) {
      await live(firstDay + 11 * HOUR_MS + ms, 'phone', ms === 0 ? 'open' : 'look', true);
      const state = devices.get('phone')!.state();
      const { completedSessionDuration: studied, goalJustReached } = state;
      shown.add(clockText(studiedToday(state), MINUTE_MS / 2));
      // Zero means that there is nothing to celebrate. The entry comes after the total of the same
      // sample, hence "1:40, celebrates 1:40".
      if (studied > 0)
        shown.add(`celebrates ${clockText(studied, 0)}${goalJustReached ? ' and the goal' : ''}`);
    }
    // In the story with two blocks, History gives 1:00, and the blocks from 9:45, 10:15 and 10:45
    // give 25 + 25 + 15 minutes, so 2:05 is shown and the last 0:15 celebrated.
    expect([...shown].join(', ')).toBe(expected);
  },
);

test('a finished countdown is celebrated even if the phone was first opened for seconds, on a connection that hangs', async () => {
  student = await createStudent({ subjects: ['Maths'] });
  const { devices, play, live, firstDay } = student;
  await play('09:00 phone start Maths 100\n09:01 phone look');
  const phone = devices.get('phone')!;
  // A promise that never settles: requests neither succeed nor fail, so no error can end the wait.
  phone.net.wrong = () => new Promise(() => {});
  const opened = firstDay + 11 * HOUR_MS;
  await live(opened, 'phone', 'open', true);
  await live(opened + 3 * SECOND_MS, 'phone', 'look', true);
  // The countdown ran out at 10:40, but nothing is celebrated yet after three seconds; otherwise
  // the second opening would prove nothing.
  expect(phone.state().completedSessionDuration).toBe(0);
  phone.kill();
  phone.net.wrong = undefined;
  await live(opened + MINUTE_MS, 'phone', 'open', true);
  await live(opened + MINUTE_MS + 5 * SECOND_MS, 'phone', 'look', true);
  expect(phone.state().completedSessionDuration).toBe(100 * MINUTE_MS);
});
