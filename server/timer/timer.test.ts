import { once } from 'node:events';
import { afterEach, expect, test } from 'vitest';
import { WebSocket } from 'ws';
import type { SyncPullPage } from '@/account/sync/protocol';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import { isSnapshot, type TimerSnapshot } from '@/timer/link/protocol';
import { CLASSIC } from '@/utils/pomodoro';
import { startTestServer, type TestServer, type TestUser } from '../testing/testServer';
import { studyDays } from './studyDays';

const T = Date.UTC(2026, 2, 3, 12);
const at = (minutes: number) => T + minutes * MINUTE_MS;

let server: TestServer | undefined;
afterEach(async () => {
  await server?.close();
  server = undefined;
});

async function setUp(options: Parameters<typeof startTestServer>[0] = {}) {
  const clock = { now: T };
  server = await startTestServer({ now: () => clock.now, ...options });
  const ada = await server.signIn('ada@example.org');
  return {
    server,
    ada,
    clock,
    send: (cmd: object) => ada.send<TimerSnapshot>('POST', '/api/timer/command', { baseVersion: 0, cmd }),
    read: () => ada.request<TimerSnapshot>('/api/timer'),
    sessions: async () => (await ada.request<SyncPullPage>('/api/sync/pull?since=0')).sessions,
  };
}

const start = (minute: number, more: object = {}) => ({
  type: 'start',
  subject: 'Maths',
  targetMs: null,
  at: at(minute),
  ...more,
});
const countdown = start(0, { targetMs: 25 * MINUTE_MS });
const cycle = start(0, { pomo: CLASSIC });
const pause = (minute: number, runId?: number) => ({ type: 'pause', at: at(minute), runId });
const resume = (minute: number, left?: number) => ({
  type: 'resume',
  at: at(minute),
  leftMs: left && left * MINUTE_MS,
});
const leave = (minute: number) => ({ type: 'leave', runId: T, at: at(minute) });
const skip = (minute: number) => ({ type: 'skip', pomoId: T, at: at(minute) });
const cap = (minute: number, after: number) => ({
  type: 'cap',
  at: at(minute),
  stopAfterMs: after * MINUTE_MS,
});
const stop = (minute: number, studied: number, runId = T, isDue = false) => ({
  type: 'stop',
  runId,
  studiedMs: studied * MINUTE_MS,
  at: at(minute),
  isDue,
});
/** A device reports that the countdown has run out. */
const due = stop(25, 25, T, true);

// All commands arrive at minute 200, so after each one the run is replayed up to then. Sessions are
// "start+studied" in minutes, whole blocks with "*".
test.each<[string, object[], { refused?: number[]; status?: string; sessions: string }]>([
  [
    'a start and a stop count once',
    [start(0), start(0), stop(30, 30), stop(31, 31), start(0)],
    { sessions: '0+30' },
  ],
  ['a run of three seconds is none', [start(0), stop(0.05, 0.05)], { sessions: '' }],
  [
    'a second run takes the place of the first',
    [start(0), start(5), pause(9, at(5)), stop(10, 5, at(5))],
    { sessions: '0+5 5+4' },
  ],
  ['a stop names its run within a minute', [start(0), stop(30, 30, T + 400)], { sessions: '0+30' }],
  [
    'and not the one that was paused a moment before',
    [start(0), pause(4.9), start(5), stop(10, 5, at(4.9) + 400)],
    { sessions: '0+4.9 5+5' },
  ],
  [
    'a repeated stop spares the next run',
    [start(0), stop(0.2, 0.2), start(0.5), stop(0.6, 0.2)],
    { status: 'running', sessions: '0+0.2' },
  ],
  ['a countdown ends by the clock', [countdown, due], { sessions: '0+25' }],
  ['a late pause holds it after all', [countdown, due, pause(10)], { status: 'paused', sessions: '' }],
  ['and it goes on from there', [countdown, pause(10), resume(60), stop(65, 15)], { sessions: '0+15' }],
  [
    'a late stop corrects it, also after the next start',
    [countdown, start(100), stop(10, 10)],
    { status: 'running', sessions: '0+10' },
  ],
  ['it does not run out over a pause', [countdown, pause(10), due], { status: 'paused', sessions: '' }],
  ['a stop counts no unheard pause', [start(0), pause(10), stop(30, 30)], { sessions: '0+10' }],
  ['a cycle runs by itself', [cycle, pause(10), resume(20)], { sessions: '0+25* 40+25* 70+25* 100+25*' }],
  ['a stop in a later block ends it', [cycle, stop(40, 10, at(30))], { sessions: '0+25* 30+10' }],
  [
    'a break is paused and skipped',
    [cycle, pause(26), skip(50), stop(55, 5, at(50))],
    { sessions: '0+25* 50+5' },
  ],
  [
    'a break that was paused goes on with what was left of it',
    [cycle, pause(26), resume(30)],
    { sessions: '0+25* 34+25* 64+25* 94+25*' },
  ],
  [
    'half an hour’s break goes on where it is seen a minute after its end elsewhere',
    [
      start(0, { pomo: { ...CLASSIC, shortMs: 30 * MINUTE_MS } }),
      { type: 'end', pomoId: T, at: at(50) },
      { type: 'look', pomoId: T, at: at(51), leftMs: 4 * MINUTE_MS, done: 1 },
    ],
    { sessions: '0+25* 55+25* 110+25* 165+25*' },
  ],
  [
    'two blocks of one cycle that are told apart share no time',
    [
      start(0, { pomo: CLASSIC, begunAt: at(-30), isAlone: true }),
      start(10, { pomo: CLASSIC, begunAt: at(-30), isAlone: true }),
      stop(20, 10, at(10)),
      stop(24, 24),
    ],
    { sessions: '0+14 10+10' },
  ],
  [
    'a late end holds from its break on',
    [cycle, { type: 'end', pomoId: T, at: at(57) }],
    { sessions: '0+25* 30+25*' },
  ],
  [
    'a second sign-out ends it, though the student was back after the first',
    [start(0), leave(10), { ...leave(10), type: 'return' }, leave(20)],
    { sessions: '0+20' },
  ],
  [
    'a reset drops what came before, and not what went on elsewhere',
    [start(0), stop(20, 0), pause(40), stop(50, 20)],
    { sessions: '0+20' },
  ],
  [
    'nor what goes on there still',
    [start(0), { type: 'look', at: at(25), leftMs: HOUR_MS }, stop(20, 0)],
    { status: 'running', sessions: '' },
  ],
  [
    'a drop holds, though another run had taken its place meanwhile',
    [start(0), start(30), stop(20, 0), stop(40, 10, at(30))],
    { sessions: '30+10' },
  ],
  [
    'a drop takes nothing from a run that was over',
    [start(0), stop(30, 30), stop(31, 0), pause(40)],
    { sessions: '0+30' },
  ],
  [
    'what is begun right after a drop is another run',
    [start(0), stop(0.2, 0), start(0.5), stop(10.5, 10, at(0.5))],
    { sessions: '0.5+10' },
  ],
  [
    'two devices skip one break',
    [cycle, skip(26), skip(27), stop(40, 14, at(26))],
    { sessions: '0+25* 26+14' },
  ],
  [
    'a stopwatch has no break to skip or to look at',
    [start(0), stop(10, 10), skip(11), { type: 'look', at: at(12), leftMs: MINUTE_MS, done: 1 }],
    { sessions: '0+10' },
  ],
  [
    'a second device begins it again after a pause',
    [start(0), pause(0.2), start(0.5), stop(30.5, 30)],
    { sessions: '0+30.2' },
  ],
  ['a new limit ends it', [start(0), cap(30, 60)], { sessions: '0+60' }],
  ['one that is reached already takes nothing away', [start(0), cap(30, 20)], { sessions: '0+30' }],
  ['a countdown has none', [countdown, cap(5, 60)], { sessions: '0+25' }],
  [
    'a run takes the place of one that was paused by a clock that is ahead',
    [start(190), pause(200.05), start(200)],
    { status: 'running', sessions: '190+10.05' },
  ],
  [
    'a device goes on where it had counted less',
    [start(0, { targetMs: 60 * MINUTE_MS }), pause(2), resume(3), pause(10), resume(170, 60)],
    { status: 'running', sessions: '' },
  ],
  [
    'a device goes on with a countdown that it had begun as a stopwatch',
    [countdown, start(0.5), pause(5), resume(10, 900)],
    { sessions: '0+25' },
  ],
  [
    'a stop by a clock that is ahead counts no time to come',
    [start(0), stop(300, 300)],
    { sessions: '0+200' },
  ],
  ['nothing starts in the future', [start(210)], { refused: [0], sessions: '' }],
])('%s', async (_, commands, expected) => {
  const { clock, send, read, sessions } = await setUp();
  clock.now = at(200);
  const refused: number[] = [];
  for (const [index, command] of commands.entries()) {
    await send(command).catch((error) => refused.push(error.status === 409 ? index : error));
  }
  const rows = (await sessions()).sort((a, b) => a.start_time - b.start_time);
  expect(await read()).toSatisfy(isSnapshot);
  expect({
    refused,
    status: (await read()).state.status,
    sessions: rows
      .map((row) => `${(row.start_time - T) / MINUTE_MS}+${row.duration / 60}${row.pomodoro ? '*' : ''}`)
      .join(' '),
  }).toEqual({ refused: [], status: 'idle', ...expected });
});

test('a run that a device reports late is stored, and changes nothing about the present one', async () => {
  const { ada, clock, read, sessions } = await setUp();
  const send = (device: string, cmd: object, more?: true) =>
    ada.send<TimerSnapshot>('POST', '/api/timer/command', { baseVersion: 0, cmd, device, more });
  clock.now = at(600);
  await send('laptop', start(0), true);
  expect((await read()).state.status).toBe('idle');
  expect((await send('phone', start(600))).state.sessionStart).toBe(at(600));
  await send('laptop', stop(30, 30), true);
  expect((await send('laptop', start(0))).state.sessionStart).toBe(at(600));
  // The tablet loses its connection before it has sent everything.
  await send('tablet', start(100), true);
  clock.now = at(660);
  expect((await read()).state.sessionStart).toBe(at(600));
  await send('tablet', stop(110, 10, at(100)), true);
  // The server doesn't know this run, but what the tablet sent before counts.
  await expect(send('tablet', stop(-100, 10, at(-110)))).rejects.toThrow('409 conflict');
  expect((await read()).state.sessionStart).toBe(at(600));
  expect(await sessions()).toMatchObject([{ duration: 30 * 60 }, { duration: 10 * 60 }]);
});

test.each([
  ['a cycle in its break goes on', [cycle], { status: 'idle', pomo: { breakEnd: at(30) } }],
  ['what ended last stays over', [start(15), stop(20, 5, at(15))], { status: 'idle', pomo: null }],
])('%s when a phone reports a run that it had paused without signal', async (_, commands, state) => {
  const { ada, clock, send, read } = await setUp();
  clock.now = at(27);
  for (const cmd of commands) await send(cmd);
  for (const [cmd, more] of [[start(10), true] as const, [pause(12, at(10)), false] as const])
    await ada.send('POST', '/api/timer/command', { baseVersion: 0, cmd, device: 'phone', more });
  expect((await read()).state).toMatchObject(state);
});

test('a countdown keeps its note when a late pause shortens it', async () => {
  const { ada, clock, send, sessions } = await setUp();
  clock.now = at(60);
  for (const cmd of [countdown, due]) await send(cmd);
  const [session] = await sessions();
  const noted = { pomodoro: undefined, notes: 'Limits', edited_at: at(50), timed_at: 0 };
  await ada.push({ sessions: [{ ...session, ...noted }] });
  for (const cmd of [pause(10), stop(60, 10)]) await send(cmd);
  expect(await sessions()).toMatchObject([{ duration: 600, notes: 'Limits' }]);
});

test('old commands are packed, and a late one can still change their runs', async () => {
  const { server, ada, clock, send, sessions } = await setUp();
  const DAY = 24 * 60;
  const rows = (table: string) => server.context.db.all(`SELECT * FROM ${table}`).length;
  // A tablet reports a run of the day before, and loses its connection before it has sent everything.
  const late = 11 * DAY + 300;
  const tell = (cmd: object, more?: true) =>
    ada.send('POST', '/api/timer/command', { baseVersion: 0, cmd, device: 'tablet', more });
  for (let day = 0; day < 30; day++) {
    clock.now = at(day * DAY + 60);
    await send(start(day * DAY));
    await send(stop(day * DAY + 60, 60, at(day * DAY)));
    if (day === 12) for (const cmd of [start(late), stop(late + 30, 30, at(late))]) await tell(cmd, true);
  }
  expect([rows('timer_commands') < 40, rows('packed_commands')]).toEqual([true, 3]);
  // A device without signal had paused the run of day 3, and begun another during that of day 4.
  await send(pause(3 * DAY + 20, at(3 * DAY)));
  await send(start(4 * DAY + 30));
  await send(stop(4 * DAY + 50, 20, at(4 * DAY + 30)));
  expect((await sessions()).slice(-3).map(({ duration }) => duration / 60)).toEqual([20, 20, 40]);
  expect(await sessions()).toHaveLength(31);
  await tell(start(29 * DAY + 60));
  expect((await sessions()).at(-1)).toMatchObject({ start_time: at(late), duration: 30 * 60 });
});

test('late notes stay cheap after thousands of runs, and the runs of a day are limited', async () => {
  const { server, ada, send, sessions } = await setUp();
  const first = T - 9000 * HOUR_MS;
  const fill = (from: number, every: number, to: number) =>
    server.context.db.run(
      `INSERT INTO timer_commands (account_id, story, at, begins_run, command)
        WITH RECURSIVE runs (at) AS (SELECT ?1 UNION ALL SELECT at + ?2 FROM runs WHERE at < ?3)
        SELECT ?4, at, at, 1, json_object('type', 'start', 'at', at, 'subject', 'Maths', 'targetMs', ?2 / 2) FROM runs`,
      ...[from, every, to, ada.profileId],
    );
  fill(first, HOUR_MS, T - 2 * HOUR_MS);
  await send(start(0));
  // The timer knows only the first of these runs.
  const pushed = Array.from({ length: 500 }, (_, index) => {
    const run = index === 0 ? first : T - index * HOUR_MS + 40 * MINUTE_MS;
    const times = { start_time: run, end_time: run + MINUTE_MS, duration: 60, story: run };
    const edited = { edited_at: T, timed_at: 0, notes: 'Limits' };
    const date = new Date(run).toISOString().slice(0, 10);
    return { ...times, ...edited, date, subject: 'Maths', source: 'timer' };
  });
  // CPU time, because other tests run at the same time.
  const timePush = async (user: TestUser) => {
    const before = process.cpuUsage();
    await user.push({ sessions: pushed });
    return process.cpuUsage(before).user;
  };
  const usual = await timePush(await server.signIn('new@example.org'));
  expect(await timePush(ada)).toBeLessThan(12 * usual);
  expect((await sessions()).find(({ start_time }) => start_time === first)).toMatchObject({
    ...{ duration: 30 * 60, notes: 'Limits' },
  });

  fill(at(-400) + 1, MINUTE_MS, at(-100));
  await expect(send(start(-10))).rejects.toThrow('409 conflict');
  expect((await send(stop(0, 1))).state.status).toBe('idle');
  server.context.db.run(
    `INSERT INTO timer_commands (account_id, story, at, begins_run, command)
      WITH RECURSIVE taps (at) AS (SELECT ?1 UNION ALL SELECT at + 1 FROM taps WHERE at < ?1 + 3000)
      SELECT ?2, ?1, at, 0, json_object('type', 'pause', 'at', at) FROM taps`,
    ...[at(-50), ada.profileId],
  );
  await expect(send(pause(0, T))).rejects.toThrow('409 conflict');
});

test('what a reset erased stays erased, however late devices report it, unless a backup restores it', async () => {
  const { server, ada, clock, send, read, sessions } = await setUp();
  clock.now = at(60);
  const past = [start(0), stop(30, 30)];
  for (const cmd of [...past, start(40)]) await send(cmd);
  await ada.send('DELETE', '/api/sync/data');
  for (const cmd of past) await send(cmd);
  expect(await sessions()).toEqual([]);
  expect((await read()).state.sessionStart).toBe(at(40));
  const row = { date: '2026-03-03', subject: 'Maths', duration: 1800, start_time: T, end_time: at(30) };
  await ada.push({ sessions: [{ ...row, source: 'timer', notes: null, edited_at: null, story: T }] });
  clock.now = at(65);
  await send(stop(65, 25, at(40)));
  expect((await sessions()).map(({ duration }) => duration / 60)).toEqual([30, 25]);
  await ada.send('DELETE', '/api/sync/data');
  expect(server.context.db.all('SELECT * FROM timer_commands')).toEqual([]);
});

test('a run that is paused for days outlives a reset', async () => {
  const { ada, clock, send } = await setUp();
  clock.now = at(30);
  for (const cmd of [start(0), stop(10, 10), start(20), pause(30, at(20))]) await send(cmd);
  const minute = 30 * 24 * 60;
  clock.now = at(minute);
  // A change to an older run, after which the server looks for commands to pack.
  const row = { date: '2026-03-03', subject: 'Maths', duration: 600, start_time: T, end_time: at(10) };
  await ada.push({
    sessions: [{ ...row, source: 'timer', notes: 'Limits', edited_at: at(minute), story: T }],
  });
  await ada.send('DELETE', '/api/sync/data');
  expect((await send(resume(minute))).state.status).toBe('running');
});

test('devices adopt the timer of a server that was restored from a backup', async () => {
  const { server, clock, send } = await setUp();
  const restore = server.copy();
  clock.now = at(1);
  await send(start(0));
  const last = await send(pause(1));
  restore();
  clock.now = at(2);
  expect((await send(start(2))).state.version).toBeGreaterThan(last.state.version);
});

test("a stopwatch ends at its cap, and is filed under the student's own days", async () => {
  const { ada, clock, send, read } = await setUp();
  await ada.push({ settings: { data: { subjects: [], day_start_time: '04:00' } } });
  await send(start(0, { tz: 'Asia/Kolkata', stopAfterMs: 12 * HOUR_MS }));
  clock.now += 13 * HOUR_MS;
  expect(await read()).toMatchObject({
    state: { status: 'idle', sessionStart: null },
    reason: 'cap',
    saved: [
      { date: '2026-03-03', start_time: T, duration: 10.5 * 3600 },
      { date: '2026-03-04', start_time: T + 10.5 * HOUR_MS + 200, duration: 1.5 * 3600 },
    ],
  });

  // The student stops the next run, so it isn't reported as capped.
  clock.now = at(890);
  expect(await send(start(890))).not.toHaveProperty('reason');
  clock.now = at(900);
  expect(await send(stop(900, 10, at(890)))).not.toHaveProperty('reason');
});

test('a block over midnight counts as one pomodoro, and later blocks use the time zone of the cycle', async () => {
  const { clock, send, sessions } = await setUp();
  clock.now = at(500);
  const evening = at(380);
  await send(start(380, { pomo: CLASSIC, tz: 'Asia/Kolkata' }));
  await send({ type: 'skip', pomoId: evening, at: at(406) });
  await send(stop(416, 10, at(406)));
  expect((await sessions()).map(({ date, pomodoro }) => [date, pomodoro])).toEqual([
    ['2026-03-03', 1],
    ['2026-03-04', null],
    ['2026-03-04', null],
  ]);
});

test('a countdown that continues after its first part was corrected counts that part as saved', async () => {
  const { ada, clock, send, sessions } = await setUp();
  clock.now = at(15);
  for (const cmd of [countdown, stop(10, 10)]) await send(cmd);
  const [session] = await sessions();
  const corrected = { pomodoro: undefined, duration: 300, edited_at: 1, timed_at: at(11) };
  await ada.push({ sessions: [{ ...session, ...corrected }] });
  const { state } = await send({ type: 'look', runId: T, at: at(12), leftMs: 13 * MINUTE_MS });
  expect(state).toMatchObject({ elapsedBefore: 12 * MINUTE_MS, savedMs: 12 * MINUTE_MS });
});

// A run from Wednesday 23:58 was paused, and went on weeks later. Another run overlaps with each part.
test.each([
  ['beside its first part', 2167, 2165, [2, 8, 2, 5, 10]],
  ['beside its last part', 43_206, 43_205, [2, 5, 10, 7, 1]],
])('a late pause of a run %s gives an old run that time back', async (_, late, other, minutes) => {
  const { clock, send, sessions } = await setUp();
  const run = at(2158);
  for (const [minute, cmd] of [
    [2158, start(2158)],
    [2165, start(2165)],
    [2175, stop(2175, 10, at(2165))],
    [2176, pause(2170, run)],
    [43_200, { ...resume(43_200, 60), runId: run }],
    [43_205, start(43_205)],
    [43_215, stop(43_215, 10, at(43_205))],
    [43_216, stop(43_208, 20, run)],
    [90_000, start(90_000)],
    [90_001, pause(late, at(other))],
  ] as const) {
    clock.now = at(minute);
    await send(cmd);
  }
  const rows = (await sessions()).sort((a, b) => a.start_time - b.start_time);
  expect(rows.map(({ duration }) => duration / 60)).toEqual(minutes);
});

test.each([
  ['2026-03-28', '2026-03-29T01:30Z'],
  ['2026-10-24', '2026-10-25T00:30Z'],
  ['2026-10-25', '2026-10-26T01:30Z'],
])('around a clock change, the day %s that begins at 02:30 in Berlin ends at %s', (day, end) => {
  const days = studyDays('Europe/Berlin', 150);
  expect(days.dayEndMs(day)).toBe(Date.parse(end));
  expect(days.dayKeyFor(Date.parse(end) - 1)).toBe(day);
});

test('a ticket opens one socket, which receives only its own account’s changes', async () => {
  const { server, ada, send } = await setUp();
  const { ticket } = await ada.send<{ ticket: string }>('POST', '/api/timer/ws-ticket', {});
  const open = () => new WebSocket(`ws://127.0.0.1:${server.port}/api/timer/ws?ticket=${ticket}&device=a`);
  const heard: string[] = [];
  const socket = open().on('message', (data) => heard.push(String(data)));
  await once(socket, 'open');
  await expect(once(open(), 'open')).rejects.toThrow('401');

  const bob = await server.signIn('bob@example.org');
  await bob.send('POST', '/api/timer/command', { baseVersion: 0, cmd: start(0) });
  await send(start(-1));
  await send(stop(0, 1, at(-1)));
  socket.send('ping');
  await expect.poll(() => heard.at(-1)).toBe('pong');
  const told = heard.slice(0, -1).map((text) => JSON.parse(text));
  expect(told.map(({ kind, state }) => kind ?? state.status)).toEqual([
    'idle',
    'running',
    'sessions',
    'idle',
  ]);
});

test('a device key sends commands until it is deleted, and reads nothing else', async () => {
  const { server, ada, read } = await setUp();
  const { key } = await ada.send<{ key: string }>('POST', '/api/timer/device-key', {
    device: 'phone',
  });
  const headers = { 'X-Device-Key': key };
  const body = JSON.stringify({ baseVersion: 0, cmd: start(0) });
  const send = () => server.call('/api/timer/command', { method: 'POST', headers, body });
  await send();
  expect((await read()).state.sessionStart).toBe(T);
  await expect(server.call('/api/sync/pull?since=0', { headers })).rejects.toMatchObject({ status: 401 });
  await ada.send('DELETE', '/api/timer/device-key', { key });
  await expect(send()).rejects.toMatchObject({ status: 401 });
});
