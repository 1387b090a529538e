import { afterEach, expect, test, vi } from 'vitest';
import { MINUTE_MS } from '@/core/time';
import { createStudent } from '../../testing/testStudent';

const FIVE_MS = 5 * MINUTE_MS;

let student: Awaited<ReturnType<typeof createStudent>>;

afterEach(async () => {
  await student.server.close();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

// The server's clock is ahead by so many minutes, and is set right again. Each with the sessions: day, start and minutes.
const STORIES = [
  [
    'during a run',
    ['Wed 09:00 70', 'Wed 10:30 30'],
    `Wed 09:00 phone start
     Wed 09:10 server ahead
     Wed 09:20 laptop look
     Wed 09:25 phone shows All 0:25
     Wed 09:30 server right
     Wed 09:40 laptop pause
     Wed 09:50 phone resume
     Wed 10:20 laptop stop
     Wed 10:30 phone start
     Wed 11:00 laptop stop`,
  ],
  [
    'during a run, which ends before that is set right',
    ['Wed 09:00 30', 'Wed 10:10 30'],
    `Wed 09:00 phone start
     Wed 09:10 server ahead
     Wed 09:30 phone stop
     Wed 09:40 server right
     Wed 10:10 phone start
     Wed 10:40 phone stop`,
  ],
  [
    'before a run, which is paused and resumed afterwards',
    ['Wed 09:00 70', 'Wed 10:30 30'],
    `Wed 08:50 server ahead
     Wed 09:00 phone start
     Wed 09:20 laptop look
     Wed 09:25 phone shows All 0:25
     Wed 09:30 server right
     Wed 09:40 laptop pause
     Wed 09:50 phone resume
     Wed 10:20 laptop stop
     Wed 10:30 phone start
     Wed 11:00 laptop stop`,
  ],
  [
    'before a run, which ends afterwards',
    ['Wed 21:05 30', 'Wed 21:40 60'],
    `Wed 21:00 server ahead
     Wed 21:05 phone start
     Wed 21:10 laptop look
     Wed 21:15 server right
     Wed 21:20 laptop look
     Wed 21:25 laptop shows All 0:20
     Wed 21:35 phone stop
     Wed 21:40 laptop start
     Wed 22:40 phone stop`,
  ],
  [
    'before a run, which ends before that is set right',
    ['Wed 21:05 14', 'Wed 21:40 60'],
    `Wed 21:00 server ahead
     Wed 21:05 phone start
     Wed 21:19 phone stop
     Wed 21:19:30 server right
     Wed 21:40 phone start
     Wed 22:40 laptop stop`,
  ],
  [
    'before a cycle, which is paused and resumed afterwards',
    ['Wed 09:05 25', 'Wed 09:30 25', 'Wed 10:10 18', 'Wed 10:40 40'],
    `Wed 09:00 server ahead
     Wed 09:05 phone pomodoro
     Wed 09:10 server right
     Wed 09:32 laptop start
     Wed 09:40 phone pause
     Wed 09:50 laptop resume
     Wed 10:30 phone stop
     Wed 10:40 laptop start
     Wed 11:20 phone stop`,
  ],
] as const;

test.each(
  STORIES.flatMap(([story, sessions, deeds]) =>
    [1, 60, 600].map((minutes) => [minutes, story, sessions, deeds] as const),
  ),
)('%i minutes ahead %s', async (minutes, _, sessions, deeds) => {
  student = await createStudent();
  await student.play(deeds.replace('server ahead', `server clock ${minutes}`).replace('right', 'clock 0'));
  const { rows } = await student.finish();
  expect(
    rows.map(({ date, shown_start, duration }) => {
      // A minute that nobody notices stays.
      const start = new Date(Math.round(shown_start! / FIVE_MS) * FIVE_MS).toUTCString();
      return `${date === '2026-03-04' ? start.slice(0, 3) : date} ${start.slice(17, 22)} ${Math.round(duration / 60)}`;
    }),
  ).toEqual(sessions);
  expect(student.surprises).toEqual([]);
});

test.each([
  [1, ''],
  [10, ''],
  [120, ''],
  [120, 'Wed 12:00:20 phone look\n'],
])(
  'a run loses nothing to a server that stood still for %i minutes, whoever asks before its clock is set: %s',
  async (minutes, meanwhile) => {
    student = await createStudent();
    await student.play(
      `Wed 09:00 phone start
     Wed 12:00 server stood ${minutes}
     ${meanwhile}Wed 12:00:40 server clock 0
     Wed 12:10 laptop look
     Wed 12:15 laptop shows All 3:15
     Wed 12:30 phone stop`,
    );
    const { rows } = await student.finish();
    expect(rows.map(({ duration }) => duration / 60)).toEqual([210]);
    expect(student.surprises).toEqual([]);
  },
);

test.each([-30, 2])('a device that is open hears that the clock was %i minutes ahead', async (minutes) => {
  student = await createStudent();
  await student.play(
    `Wed 08:50 server clock ${minutes}
     Wed 09:00 phone open
     Wed 10:00 server clock 0
     Wed 12:00 phone start
     Wed 13:00 phone stop`,
  );
  const { rows } = await student.finish();
  expect(rows.map(({ duration }) => duration / 60)).toEqual([60]);
});
