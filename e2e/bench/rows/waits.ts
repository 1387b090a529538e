/*
 * Measures how long one member of a group waits for the server while another member keeps it busy.
 * The server works on a database file in a temporary folder, filled beforehand with a long history
 * and a long chat. `during` handles one case at a time: a watcher thread warms up, a second thread
 * starts the load, and after five seconds the slowest response is printed. The cases share one
 * server and one account, so later ones meet what earlier ones changed, and the deletion of the
 * account has to come last.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import { PUSH_LIMITS } from '@/account/sync/protocol';
import { DAY_MS, HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { fillChat } from '../../../server/testing/testChat';
import { groupOf, student } from '../../../server/testing/testGroups';
import { pushOf, startTestServer, type TestServer, type TestUser } from '../../../server/testing/testServer';
import { print } from '../measure';

const ATTACK_MS = 5 * SECOND_MS;
/**
 * One session an hour makes 50,000 / 24, or about 2083 days.
 */
const SESSIONS = 50_000;
const SHARED_RUNS = 2000;
/**
 * Also the range of the names: `i % 200` gives "Subject 0" to "Subject 199", with 250 sessions
 * each. The renames and pushed sessions below use the same names.
 */
const SUBJECTS = 200;

interface Call {
  url: string;
  token?: string;
  method?: string;
  body?: string;
}

/** Runs `work` in a new thread, so that it takes no time from the server's thread. */
function inThread(work: (given: never) => unknown, given: unknown): Worker {
  // Only the function's source text reaches the thread. It therefore can't use this module's
  // imports or constants: it has to `require` what it needs and take the rest from `given`, which
  // must be data that can be cloned.
  const code = `(${work})(require('node:worker_threads').workerData)`;
  return new Worker(code, { eval: true, workerData: given });
}

/** Sends one request after another, and then posts how long the slowest response took. */
async function watch({ url, token }: Call) {
  const { parentPort } = require('node:worker_threads');
  let isOver = false;
  let longest = 0;
  // The message only sets a flag, so a request that is still running is finished and counted, even
  // if it takes longer than the load lasted.
  parentPort.once('message', () => (isOver = true));
  for (let count = 0; !isOver; count++) {
    const start = performance.now();
    const response = await fetch(url, { headers: { Authorization: `Bearer ${token}` } });
    await response.text();
    if (!response.ok) throw new Error(`The other member got ${response.status}`);
    longest = Math.max(longest, performance.now() - start);
    // The first 21 responses warm up the connection and the server. The next line clears their
    // times, so measuring starts with the 22nd.
    if (count === 20) parentPort.postMessage('ready');
    if (count <= 20) longest = 0;
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  parentPort.postMessage(longest);
  parentPort.close();
}

function floodSockets({ urls, isRead }: { urls: string[]; isRead: boolean }) {
  const { WebSocket } = require('ws');
  for (const url of urls) {
    const socket = new WebSocket(url);
    // Without a listener, an error event would be thrown and end the whole thread, with the other
    // sockets in it.
    socket.on('error', () => {});
    socket.on('open', () => {
      if (!isRead) socket.pause();
      const flood = setInterval(() => {
        for (let count = 0; count < 100; count++) socket.send('ping');
      }, 1);
      socket.on('close', () => clearInterval(flood));
    });
  }
}

/** Keeps a hundred requests running at a time. */
function floodRequests({ url, token, ...init }: Call) {
  const headers = { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' };
  // Each chain asks again once its response was read, whatever its status, so the number of
  // running requests stays at a hundred.
  const ask = (): Promise<unknown> =>
    fetch(url, { ...init, headers })
      .then((response) => response.text())
      .then(ask);
  for (let count = 0; count < 100; count++) void ask();
}

/**
 * A thrown error ends the thread and reaches `during` as the worker's error event, which prints it
 * beside the name of the case.
 */
async function askOnce({ url, token, ...init }: Call) {
  const headers = { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' };
  const response = await fetch(url, { ...init, headers });
  // A 429 is no failure here: the account has used up its share of the server.
  const isRefused = response.status === 429;
  if (!response.ok && !isRefused) throw new Error(`got ${response.status}`);
}

/**
 * Adds a session of a minute for every hour of almost six years, in many subjects. Those of the last months
 * also have their timer commands.
 */
function addHistory({ context: { db } }: TestServer, { profileId }: TestUser): void {
  const count = (most: number) =>
    `WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < ${most})`;
  // `?2` is a day ago, so the newest session (`i` = 1) started 25 hours ago. The timer commands
  // use the same expression and values, which gives them exactly the start times of the sessions
  // they belong to.
  const start = `(?2 - i * ${HOUR_MS})`;
  const subject = `'Subject ' || (i % ${SUBJECTS})`;
  const values = [profileId, Date.now() - DAY_MS] as const;
  db.run(
    `${count(SESSIONS)} INSERT INTO sessions
        (account_id, start_time, end_time, date, subject, duration, source, seq, timed, story, utc_offset)
      SELECT ?1, ${start}, ${start} + ${MINUTE_MS}, date(${start} / 1000, 'unixepoch'), ${subject}, 60, 'timer', i, 60,
        ${start}, 60 FROM n`,
    ...values,
  );
  // The 2000 newest sessions, about 83 days of them, get two commands each. SQLite evaluates the
  // comparison with 'start' to 1 or 0 for `begins_run`.
  for (const type of ['start', 'stop']) {
    const at = type === 'start' ? start : `${start} + ${MINUTE_MS}`;
    db.run(
      `${count(SHARED_RUNS)} INSERT INTO timer_commands (account_id, story, at, begins_run, command, standing)
        SELECT ?1, ${start}, ${at}, '${type}' = 'start', json_object('type', '${type}', 'at', ${at},
          'subject', ${subject}, 'targetMs', NULL, 'runId', ${start}, 'studiedMs', ${MINUTE_MS}), 'counts' FROM n`,
      ...values,
    );
  }
}

export default async function benchWaits() {
  console.log('\nThe longest wait of another member while one of them … (at most 500)');
  const folder = mkdtempSync(join(tmpdir(), 'marlevo-'));
  const server = await startTestServer({ databaseFile: join(folder, 'server.db') });
  const { address } = server;
  const [ada, ben] = [await student(server, 'ada'), await student(server, 'ben')];
  const group = await groupOf(ada, ben);
  addHistory(server, ada);
  fillChat(server, group.id, [ada, ben], 5000);

  async function during(what: string, attack: () => Worker): Promise<void> {
    const watcher = inThread(watch, { url: `${address}/api/groups`, token: await ben.token() });
    // Takes one message: first "ready", later the longest time. The second call comes right after
    // "end" is posted, so its listener is there before the answer.
    const heard = () => new Promise((resolve) => watcher.once('message', resolve));
    await heard();
    const attacker = attack();
    attacker.on('error', ({ message }) => console.log(`${what}: ${message}`));
    await new Promise((resolve) => setTimeout(resolve, ATTACK_MS));
    watcher.postMessage('end');
    print(what, (await heard()) as number, 'ms');
    // The floods never end by themselves, and would otherwise run on into the next case.
    await attacker.terminate();
  }

  async function socketUrls(path: string): Promise<string[]> {
    const urls: string[] = [];
    for (let count = 0; count < 8; count++) {
      const { ticket } = await ada.send<{ ticket: string }>('POST', `/api/${path}/ws-ticket`, {});
      urls.push(`${address.replace('http', 'ws')}/api/${path}/ws?ticket=${ticket}`);
    }
    return urls;
  }

  // The baseline: what the watcher measures without any load.
  await during('does nothing', () => inThread(() => {}, undefined));
  for (const path of ['timer', `groups/${group.id}/chat`]) {
    const name = path === 'timer' ? 'timer' : 'chat';
    for (const isRead of [true, false]) {
      // The tickets are fetched before the watcher starts, so they don't count as load.
      const given = { urls: await socketUrls(path), isRead };
      await during(`pings ${name} sockets${isRead ? '' : ' that it never reads'}`, () =>
        inThread(floodSockets, given),
      );
    }
  }
  await during('asks for tokens', () =>
    inThread(floodRequests, {
      url: `${address}/api/auth/token`,
      method: 'POST',
      body: JSON.stringify({ secret: ada.secret }),
    }),
  );
  const token = await ada.token();
  await during('pulls its whole history again and again', () =>
    inThread(floodRequests, { url: `${address}/api/sync/pull?since=0`, token }),
  );
  // The first body is two million brackets that are never closed. The second is valid JSON:
  // 650,001 empty lists in nearly two million characters.
  for (const [what, body] of [
    ['deep JSON', '['.repeat(2_000_000)],
    ['empty lists', `[${'[],'.repeat(650_000)}[]]`],
  ]) {
    await during(`sends ${what}`, () =>
      inThread(floodRequests, { url: `${address}/api/sync/push`, token, method: 'POST', body }),
    );
  }
  const renames = Array.from({ length: SUBJECTS }, (_, index) => ({
    name: `Subject ${index}`,
    // Renamed so long ago that any run of this name may belong to a later subject.
    deleted_at: 1,
    renamed_to: `Renamed ${index}`,
  }));
  const settings = { data: { subjects: [], day_start_time: '12:00' } };
  for (const [what, deletedSubjects, more] of [
    [`files ${SESSIONS} sessions by another day start`, [], { settings }],
    [`renames ${SUBJECTS} subjects of them`, renames, {}],
  ] as const) {
    // Built before `during` starts, so that this work is no part of the measured time.
    const body = JSON.stringify(pushOf({ deletedSubjects, ...more }));
    await during(what, () =>
      inThread(askOnce, { url: `${address}/api/sync/push`, token, method: 'POST', body }),
    );
  }
  // The first session runs from 60,000 to 120,000 ms, which is after the `deleted_at` of 1, and
  // has a name that was renamed above.
  const sessions = Array.from({ length: PUSH_LIMITS.sessions }, (_, index) => ({
    ...{ subject: `Subject ${index % SUBJECTS}`, duration: 5, source: 'timer', notes: null, edited_at: null },
    ...{ start_time: (index + 1) * MINUTE_MS, end_time: (index + 2) * MINUTE_MS, date: '1970-01-01' },
  }));
  await during(`sends ${sessions.length} sessions of those subjects`, () =>
    inThread(askOnce, {
      url: `${address}/api/sync/push`,
      token,
      method: 'POST',
      body: JSON.stringify(pushOf({ sessions })),
    }),
  );
  // Moves the account's sessions back to back: number 1 ends now, number 2 a minute earlier.
  // 50,000 minutes are more than 34 days, so the month has no gap.
  server.context.db.run(
    `UPDATE sessions SET start_time = ?2 - n * ${MINUTE_MS}, end_time = ?2 - (n - 1) * ${MINUTE_MS},
        date = date(?2 / 1000 - n * 60, 'unixepoch')
      FROM (SELECT start_time AS old, row_number() OVER () AS n FROM sessions WHERE account_id = ?1)
      WHERE account_id = ?1 AND start_time = old`,
    ...[ada.profileId, Date.now()],
  );
  server.context.db.run('REPLACE INTO stale_days VALUES (?, 0)', ada.profileId);
  await during('has studied each minute for a month', () =>
    inThread(askOnce, { url: `${address}/api/groups/${group.id}/leaderboard?period=month`, token }),
  );
  // A group of ada's own, so that its deletion leaves the group with ben as it is.
  const own = await groupOf(ada);
  fillChat(server, own.id, [ada], 100_000);
  await during('deletes a group that has talked for years', () =>
    inThread(askOnce, { url: `${address}/api/groups/${own.id}`, token, method: 'DELETE' }),
  );
  await during('deletes the account', () =>
    inThread(askOnce, { url: `${address}/api/me`, token, method: 'DELETE' }),
  );
  // The server has to let go of the database file before its folder is removed.
  await server.close();
  rmSync(folder, { recursive: true });
}
