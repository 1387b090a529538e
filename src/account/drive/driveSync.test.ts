/*
 * Syncs several simulated phones through the real drive client and sync code with a single copy in
 * memory. Each phone has its own database, values and queue, while the copy and the clock are
 * shared, so the order in which a test syncs its phones decides what each one finds. To make two
 * events overlap, a test sets `whileAnswering`, which runs in the middle of a request. The last
 * tests use the client alone, for tokens and time limits.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createQueue } from '@/core/queue';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import type { GoogleAccountService } from '@/platform/googleAccount';
import { insertManualSession, updateSessionNotes } from '@/store/manualSessions';
import { getAllSessions, getSessionCount } from '@/store/queries';
import { getSettings, updateSettings } from '@/store/settings';
import { type BackupEnvelope, validate } from '../backup/envelope';
import { merge } from '../backup/merge';
import { testDevice } from '../testing/testDevice';
import { createDriveClient } from './driveClient';
import { createDriveSync } from './driveSync';

const account = { email: 'ada@example.org', name: null, photo: null };
const google: GoogleAccountService = {
  isConfigured: true,
  isOffered: true,
  signIn: async () => account,
  signInSilently: async () => account,
  async signOut() {},
  accessToken: async () => 'token',
  async forgetToken() {},
};

/**
 * Undefined while the drive has no backup. An upload puts a new object here instead of changing
 * the old one, so a test can keep an earlier copy and put it back.
 */
let copy: { metadata: object; text: string } | undefined;
/**
 * Runs once, during the next download or upload. Listing the files doesn't use it up.
 */
let whileAnswering: (() => Promise<unknown>) | undefined;

/** Stands in for the drive, with its four requests. */
const drive: typeof fetch = async (address, init) => {
  const request = new Request(address, init);
  if (request.headers.get('Authorization') !== 'Bearer token') return new Response(null, { status: 401 });
  const call = `${request.method} ${new URL(request.url).pathname}`;
  if (call === 'GET /drive/v3/files') {
    return Response.json({
      files: [{ id: 'x', name: 'other' }, ...(copy ? [{ id: 'f1', ...copy.metadata }] : [])],
    });
  }
  // Cleared before it runs, so that requests made by the work itself don't start it again, and so
  // that the work can set a successor for the next request. It finishes before this request takes
  // effect, so an upload made by it is overwritten by this one.
  const meanwhile = whileAnswering;
  whileAnswering = undefined;
  await meanwhile?.();
  if (call === 'GET /drive/v3/files/f1') return new Response(copy?.text);
  expect(call).toBe(copy ? 'PATCH /upload/drive/v3/files/f1' : 'POST /upload/drive/v3/files');
  const boundary = request.headers.get('Content-Type')!.split('multipart/related; boundary=')[1];
  // Each part splits into an empty string, its content type, another empty string and the content,
  // which is therefore at index 3. What follows the last boundary is just "--".
  const [, head, body, end] = (await request.text()).split(`--${boundary}`).map((part) => part.split('\r\n'));
  const metadata = JSON.parse(head![3]!);
  expect([metadata.parents, end]).toEqual([copy ? undefined : ['appDataFolder'], ['--']]);
  copy = { metadata, text: body![3]! };
  return Response.json({ id: 'f1' });
};

beforeEach(() => {
  copy = undefined;
  // Only the date is faked, so real timers still run and nothing has to advance them.
  vi.useFakeTimers({ toFake: ['Date'] });
});
afterEach(() => void vi.useRealTimers());

let logged = 0;

async function phone() {
  const device = await testDevice();
  const { db, values } = device;
  // `syncNow` doesn't look at this, but `askTime` returns undefined without it.
  await values.setItem('sync_enabled', 'true');
  const sync = createDriveSync({
    drive: createDriveClient(google, drive),
    db,
    values,
    turn: createQueue(),
    onMerged: async () => {},
  });
  device.askDriveTime = sync.askTime;
  return {
    db,
    values,
    markDirty: sync.markDirty,
    reset: () => device.reset(),
    async sync() {
      // Moves the shared clock on, so that no two syncs start at the same time.
      vi.setSystemTime(Date.now() + MINUTE_MS);
      return (await sync.syncNow()).status;
    },
    async study() {
      const startTimeMs = new Date(2025, 2, 7).getTime() + ++logged * HOUR_MS;
      await insertManualSession({ startTimeMs, durationSec: 60, subject: 'All' }, db);
      await sync.markDirty();
    },
  };
}

test('two phones sync through the drive, and then have nothing more to send', async () => {
  const [a, b] = [await phone(), await phone()];
  await updateSettings({ goal_hours: 5 }, a.db);
  // Chosen during onboarding, so the goal of phone `a` wins although it is older.
  await updateSettings({ goal_hours: 1, onboarding_complete: true }, b.db);
  await a.study();
  await b.study();
  // Phone `a` finds no copy and uploads. Phone `b` gets that session and adds its own, `a` fetches
  // the result, and from then on both equal the copy.
  const statuses = [await a.sync(), await b.sync(), await a.sync(), await b.sync(), await a.sync()];
  expect(statuses).toEqual(['uploaded', 'reconciled', 'downloaded', 'noop', 'noop']);
  expect([await getSessionCount(a.db), (await getSettings(b.db)).goal_hours]).toEqual([2, 5]);

  // A newer copy doesn't undo a setting that a phone has changed but not uploaded yet.
  await updateSettings({ goal_hours: 3 }, a.db);
  await b.study();
  // The copy that `b` writes first still has the goal of 5, which `a` last agreed on with the
  // drive. So the 3 is a change by `a` alone and has to survive the merge, after which `b` fetches
  // it.
  for (const one of [b, a, b]) await one.sync();
  for (const { db } of [a, b]) expect((await getSettings(db)).goal_hours).toBe(3);

  // An old copy doesn't undo the setting of a phone that has just switched its backup on.
  const c = await phone();
  await updateSettings({ onboarding_complete: true }, c.db);
  await updateSettings({ goal_hours: 4 }, c.db);
  for (const one of [c, a]) await one.sync();
  for (const { db } of [a, c]) expect((await getSettings(db)).goal_hours).toBe(4);
});

test('a change made during an upload is sent with the next one', async () => {
  const a = await phone();
  // With no copy to download, this runs during the upload. The sync then sees that `changes` has
  // moved on and leaves the dirty flag set, so the next one uploads again.
  whileAnswering = a.markDirty;
  await a.sync();
  expect([await a.sync(), await a.sync()]).toEqual(['uploaded', 'noop']);
});

test('a change that is lost when two phones overwrite the copy at the same time is uploaded again', async () => {
  const [a, b, c] = [await phone(), await phone(), await phone()];
  await a.study();
  for (const one of [a, b, c]) await one.sync();
  // Editing a note leaves the number of sessions as it was, so the sync can't notice the change by
  // counting them.
  const note = async ({ db, markDirty }: typeof a, text: string) => {
    const [session] = await getAllSessions(db);
    await updateSessionNotes(session!.id, text, db);
    await markDirty();
  };
  const notes = ({ data }: BackupEnvelope) => data.sessions.map(({ notes }) => notes);
  await b.study();
  await b.sync();
  await a.sync();
  await c.sync();

  await note(b, 'Limits');
  await a.markDirty();
  // Has phone `b` sync during the upload by phone `a`. The outer function runs during the download before it.
  whileAnswering = async () => {
    whileAnswering = async () => {
      await b.sync();
    };
  };
  await a.sync();
  expect(notes(validate(copy!.text))).not.toContain('Limits');
  // Phone `b` has cleared its dirty flag, but it remembers one more write of its own than the
  // overwritten copy lists. That difference alone makes it upload again.
  expect([await b.sync(), await a.sync(), await c.sync(), await b.sync()]).toEqual([
    'uploaded',
    'noop',
    'noop',
    'noop',
  ]);
  expect(notes(validate(copy!.text))).toContain('Limits');
});

test('erased data stays erased, even if the reset comes during its upload', async () => {
  const a = await phone();
  await a.study();
  await a.sync();
  // A copy exists by now, so the reset happens during the download, and the file that arrives
  // still has the erased session. Merging it would bring the session back.
  whileAnswering = a.reset;
  expect([await a.sync(), await a.sync()]).toEqual(['uploaded', 'noop']);
  expect([await getSessionCount(a.db), JSON.parse(copy!.text).data.sessions]).toEqual([0, []]);
});

test('a reset empties the other phones on the drive, except for newer and restored sessions', async () => {
  const [a, b, newcomer] = [await phone(), await phone(), await phone()];
  for (const { db } of [a, b]) await updateSettings({ goal_hours: 5, onboarding_complete: true }, db);
  await a.study();
  for (const one of [a, b]) await one.sync();
  const backup = validate(copy!.text);
  const late = copy;

  await a.reset();
  await a.sync();
  expect(await getSessionCount(a.db)).toBe(0);
  await merge(backup, 'merge', {}, a.db);
  await b.study();
  for (const one of [a, b, a]) await one.sync();
  for (const { db } of [a, b]) {
    // The two sessions are the one restored on `a` and the new one of `b`. The goal is no longer
    // 5, so the reset has reached the settings too.
    expect([await getSessionCount(db), (await getSettings(db)).goal_hours]).toEqual([2, 2]);
  }

  // A phone that didn't know of the reset has overwritten the copy at the same time.
  copy = late;
  await newcomer.study();
  // Phone `a` knows of the reset and replaces the old file instead of merging it. The newcomer
  // then adds its session to the two.
  for (const one of [a, newcomer, b]) await one.sync();
  expect(await getSessionCount(b.db)).toBe(3);
});

test('a copy of a newer version is left alone', async () => {
  const a = await phone();
  const text = '{"format":"marlevo-backup","schemaVersion":2}';
  copy = { metadata: { name: 'marlevo-backup.json' }, text };
  await a.study();
  // Validation fails before anything is uploaded, and the dirty flag is cleared only after a
  // successful sync, so the phone's change stays marked as unsent.
  await expect(a.sync()).rejects.toMatchObject({ code: 'TooNew' });
  expect([copy.text, await a.values.getItem('sync_dirty')]).toEqual([text, 'true']);
});

test('a token that Google rejects is replaced', async () => {
  const tokens = ['old', 'token'];
  const client = createDriveClient(
    {
      ...google,
      accessToken: async () => tokens[0],
      forgetToken: async (token) => tokens.splice(tokens.indexOf(token), 1),
    },
    drive,
  );
  expect(await client.uploadBackup('{}', '')).toBe('f1');
});

test('a response whose body stops arriving times out', async () => {
  vi.useFakeTimers();
  const meta = createDriveClient(google, async () => new Response(new ReadableStream())).getRemoteMeta();
  // The expectation is attached before the clock moves, or the rejection would come while nothing
  // handles it.
  const outcome = expect(meta).rejects.toMatchObject({ code: 'timeout' });
  await vi.advanceTimersByTimeAsync(5 * MINUTE_MS);
  await outcome;
});

test('a silent sign-in that hangs times out', async () => {
  vi.useFakeTimers();
  const signingIn = createDriveClient({
    ...google,
    signInSilently: () => new Promise(() => {}),
  }).signInSilently();
  await vi.advanceTimersByTimeAsync(15_000);
  expect(await signingIn).toBeNull();
});
