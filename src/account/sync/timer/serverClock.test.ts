/*
 * Plays scripted days of study while the server's clock runs wrong or stands still, and checks
 * that the minutes counted are those that passed between the deeds. A script is text, with a
 * weekday, a time, an actor and a deed on each line. Each test creates a fresh student, plays the
 * script, and then calls `finish()` for the totals. The shared `student` variable lets the cleanup
 * close the server that belongs to the test just run.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { judge } from '../../testing/testJudge';
import { createStudent } from '../../testing/testStudent';

let student: Awaited<ReturnType<typeof createStudent>>;

afterEach(async () => {
  await student.server.close();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

// In each story, the server's clock is some minutes ahead, and is later set right. The second text is what
// was studied.
const STORIES = [
  [
    'during a run',
    'Maths 1:10, History 0:30',
    `Wed 09:00 phone start Maths
     Wed 09:10 server ahead
     Wed 09:20 laptop look
     Wed 09:25 phone shows Maths 0:25
     Wed 09:30 server right
     Wed 09:40 laptop pause
     Wed 09:50 phone resume
     Wed 10:20 laptop stop
     Wed 10:30 phone start History
     Wed 11:00 laptop stop`,
  ],
  [
    'during a run, which ends before that is set right',
    'Maths 0:30, History 0:30',
    `Wed 09:00 phone start Maths
     Wed 09:10 server ahead
     Wed 09:30 phone stop
     Wed 09:40 server right
     Wed 10:10 phone start History
     Wed 10:40 phone stop`,
  ],
  [
    'before a run, which is paused and resumed afterwards',
    'Maths 1:10, History 0:30',
    `Wed 08:50 server ahead
     Wed 09:00 phone start Maths
     Wed 09:20 laptop look
     Wed 09:25 phone shows Maths 0:25
     Wed 09:30 server right
     Wed 09:40 laptop pause
     Wed 09:50 phone resume
     Wed 10:20 laptop stop
     Wed 10:30 phone start History
     Wed 11:00 laptop stop`,
  ],
  [
    'before a run, which ends afterwards',
    'Maths 0:30, History 1:00',
    `Wed 21:00 server ahead
     Wed 21:05 phone start Maths
     Wed 21:10 laptop look
     Wed 21:15 server right
     Wed 21:20 laptop look
     Wed 21:25 laptop shows Maths 0:20
     Wed 21:35 phone stop
     Wed 21:40 laptop start History
     Wed 22:40 phone stop`,
  ],
  [
    'before a run, which ends before that is set right',
    'Maths 0:14, History 1:00',
    `Wed 21:00 server ahead
     Wed 21:05 phone start Maths
     Wed 21:19 phone stop
     Wed 21:19:30 server right
     Wed 21:40 phone start History
     Wed 22:40 laptop stop`,
  ],
  [
    'before a cycle, which is paused and resumed afterwards',
    'Maths 1:08, History 0:40',
    `Wed 09:00 server ahead
     Wed 09:05 phone pomodoro Maths
     Wed 09:10 server right
     Wed 09:32 laptop start
     Wed 09:40 phone pause
     Wed 09:50 laptop resume
     Wed 10:30 phone stop
     Wed 10:40 laptop start History
     Wed 11:20 phone stop`,
  ],
  [
    'before a countdown, which ends afterwards',
    'Maths 0:30, History 1:00',
    `Wed 08:55 server ahead
     Wed 09:00 phone start Maths 30
     Wed 09:10 server right
     Wed 09:32 phone shows nothing
     Wed 10:10 laptop start History
     Wed 11:10 laptop stop`,
  ],
] as const;

// Seven stories at three offsets give 21 cases. The cycle's 1:08 fits blocks of 25 minutes and
// breaks of 5: 25 until 09:30, then 8 and 17 around the pause from 09:40 to 09:50, then 18 from
// 10:12 to 10:30.
test.each(STORIES.flatMap((story) => [1, 60, 600].map((minutes) => [minutes, ...story] as const)))(
  'no time is lost or added by a server clock that is %i minutes ahead %s',
  async (minutes, _, expected, deeds) => {
    student = await createStudent({ subjects: ['Maths', 'History'] });
    // `replace` with a string changes the first match alone, so a story may hold one "server
    // ahead" and one "server right", and no earlier "right".
    await student.play(deeds.replace('server ahead', `server clock ${minutes}`).replace('right', 'clock 0'));
    const { rows, studied } = await student.finish();
    // Spreading the surprises into the same array makes one check of two: the totals must match,
    // and a single surprise makes the array too long.
    expect([studied, ...student.surprises]).toEqual([expected]);
    expect(judge(student.deeds, rows, '00:00')).toEqual([]);
  },
);

test.each([
  [1, ''],
  [10, ''],
  [120, ''],
  [120, 'Wed 12:00:20 phone look\n'],
])(
  'a run loses nothing if the server stood still for %i minutes (before its clock is corrected: %s)',
  async (minutes, meanwhile) => {
    // The run lasts from 09:00 to 12:30, so 3:30 must be counted however long the server stood.
    // The extra look falls 20 seconds before the correction, so a device asks while the clock is
    // still wrong.
    student = await createStudent();
    await student.play(
      `Wed 09:00 phone start
     Wed 12:00 server stood ${minutes}
     ${meanwhile}Wed 12:00:40 server clock 0
     Wed 12:10 laptop look
     Wed 12:15 laptop shows All 3:15
     Wed 12:30 phone stop`,
    );
    const { studied } = await student.finish();
    expect([studied, ...student.surprises]).toEqual(['All 3:30']);
  },
);

// A negative number puts the server's clock behind. It is set right two hours before the run
// starts, with the phone open all along, so a stale offset would show in the hour that follows.
test.each([-30, 2])('an open device notices that the server was %i minutes ahead', async (minutes) => {
  student = await createStudent();
  await student.play(
    `Wed 08:50 server clock ${minutes}
     Wed 09:00 phone open
     Wed 10:00 server clock 0
     Wed 12:00 phone start
     Wed 13:00 phone stop`,
  );
  const { studied } = await student.finish();
  expect(studied).toBe('All 1:00');
});

test.each([
  [
    'All 0:35',
    'a run begun after the machine had slept, before its clock was right',
    `Wed 12:00 server stood 120
     Wed 12:00:30 phone start
     Wed 12:00:40 server clock 0
     Wed 12:35:30 phone stop`,
  ],
  [
    'All 0:25, Thu All 0:35',
    'a run over midnight, while the clock was five minutes ahead',
    `Wed 23:00 server clock 5
     Wed 23:30 phone start
     Thu 00:10 server clock 0
     Thu 00:30 phone stop`,
  ],
  [
    'All 1:25',
    'a cycle that was left signed out for a while, after the clock had been five minutes ahead',
    `Wed 08:55 server clock 5
     Wed 09:00 laptop pomodoro
     Wed 09:10 server clock 0
     Wed 09:20 laptop leave
     Wed 10:40 laptop return
     Wed 10:50 laptop stop`,
  ],
])('the server counts %s for %s', async (expected, _, deeds) => {
  // Over midnight, a clock five minutes ahead reaches Thursday at 23:55, so Wednesday gets 25
  // minutes and Thursday 35, still 60 together. In the cycle, just 30 minutes lie outside the
  // absence from 09:20 to 10:40, so a total of 1:25 needs the blocks in between to count.
  student = await createStudent();
  await student.play(deeds);
  const { studied } = await student.finish();
  expect([studied, ...student.surprises]).toEqual([expected]);
});
