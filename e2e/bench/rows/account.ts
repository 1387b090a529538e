/*
 * Times sync and backup import in the browser, and sets each beside the same work done by bare
 * functions in the page. One long history is built in Node, both as a database file that a device
 * starts with and as a backup text to import. Each measurement opens a device of its own through
 * `onDevice`, which lets the bare functions reach the app's connection. The order matters: the
 * uploads fill the accounts from which the pulls read later.
 */
import { readFileSync } from 'node:fs';
import { serialize } from '@/account/backup/serialize';
import { openFile } from '@/platform/database.node';
import { connect, type Database, initDatabase } from '@/store/database';
import { updateSettings } from '@/store/settings';
import { SESSION_FIELDS } from '@/utils/sessionVersions';
import { type App, startBrowser } from '../../support/browser';
import { databaseWith, study, withDatabaseFile } from '../../support/sampleDatabase';
import { framesDuring, median, print } from '../measure';

const PATIENCE_MS = 60_000;
/**
 * The single parameter takes a whole list of sessions as JSON text, which `json_each` turns into
 * one row per session. Both column lists come from `SESSION_FIELDS`, so their order can't drift
 * apart.
 */
const INSERT = `INSERT INTO sessions (${SESSION_FIELDS})
  SELECT ${SESSION_FIELDS.map((field) => `value ->> '${field}'`)} FROM json_each(?)`;

/**
 * Exists in the page alone, where `exposeDatabase` sets it. Playwright sends the functions that
 * call it as source text, so they can't use this module's constants or imports and get what they
 * need as arguments.
 */
declare const appDatabase: () => Database;

/**
 * Finds the app's own database connection among Metro's modules. For comparison, the functions `bare…` use it
 * to do the same work without the app's code.
 */
function exposeDatabase() {
  // biome-ignore lint/suspicious/noExplicitAny: Metro's globals
  const page = globalThis as any;
  // Has to be in place before the bundle assigns `__d`, because the setter waits for that
  // assignment. `configurable` lets the setter replace itself with a plain value.
  Object.defineProperty(page, '__d', {
    configurable: true,
    set(define) {
      const value = (factory: unknown, id: unknown, needs: unknown) => {
        // Recognizes the module by a text in its factory's source. `__r` is left to the later call
        // of `appDatabase`, because the module isn't defined until the next line.
        if (String(factory).includes('Marlevo.db')) page.appDatabase = () => page.__r(id).database;
        define(factory, id, needs);
      };
      Object.defineProperty(page, '__d', { value });
    },
  });
}

const longHistory = () =>
  withDatabaseFile(async (path) => {
    const file = openFile(path);
    const db = connect(file);
    await initDatabase(db);
    await updateSettings({ onboarding_complete: true }, db);
    await study(db, 3530, 7);
    const backup = await serialize(db);
    // Closes the connection before the bytes are read, so that they are those of a database at
    // rest.
    await file.close();
    return { backup, database: readFileSync(path) };
  });

/**
 * Runs the work once, unlike `time`, because a first sync can't be repeated on the same device.
 */
async function timed(work: () => Promise<unknown>): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

async function bareUpload({ token, fields }: { token: string; fields: readonly string[] }) {
  // An array in a template is joined with commas: the fields a and b become `'a', a,'b', b`, the
  // pairs of name and value that `json_object` takes.
  const row = fields.map((field) => `'${field}', ${field}`);
  const all = await appDatabase().first<{ rows: string }>(
    `SELECT json_group_array(json_remove(json_object(${row}), '$.pomodoro')) AS rows FROM sessions`,
  );
  // `splice` takes the rows off the front, so the loop ends when none are left: 1,200 rows go out
  // as 500, 500 and 200, one request after the other.
  for (const rows = JSON.parse(all!.rows); rows.length > 0; ) {
    await fetch('/api/sync/push', {
      method: 'POST',
      headers: { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' },
      body: JSON.stringify({
        ...{ sessions: rows.splice(0, 500), deletedSessions: [], deletedSubjects: [] },
        ...{ readBy: { day_start_time: '00:00' }, sentAt: Date.now(), erased_at: 0 },
      }),
    });
  }
}

async function barePull({ token, insert }: { token: string; insert: string }) {
  // The starting value forces a first request from 0. Each answer then replaces `page`, so its
  // `seq` is where the next request goes on, until `hasMore` is false.
  for (let page = { seq: 0, hasMore: true, sessions: [] }; page.hasMore; ) {
    const headers = { Authorization: `Bearer ${token}` };
    page = await (await fetch(`/api/sync/pull?since=${page.seq}`, { headers })).json();
    await appDatabase().run(insert, JSON.stringify(page.sessions));
  }
}

function compare(what: string, ms: number, bareMs: number): void {
  print(what, ms, 'ms');
  // 300 ms against a bare 200 ms prints 1.5. The limit stands in the label alone: a higher ratio
  // is printed like any other.
  print('  times the bare work (at most 2)', ms / bareMs, '×');
}

export default async function benchAccount() {
  const { backup, database } = await longHistory();
  console.log(`\nSync and backup of ${JSON.parse(backup).data.sessions.length} sessions, in the browser`);
  const { server, openApp, close } = await startBrowser();
  const empty = await databaseWith({}, async () => {});

  async function onDevice<Result>(
    device: Parameters<typeof openApp>[0],
    work: (app: App) => Promise<Result>,
  ) {
    const app = await openApp(device);
    app.page.setDefaultTimeout(PATIENCE_MS);
    // Must come before `open`, as an init script runs in pages that load after it was added, ahead
    // of their own scripts.
    await app.page.addInitScript(exposeDatabase);
    await app.open('/settings/backup');
    // Closes the app even if the work fails, so that it doesn't run on beside the next
    // measurement.
    return work(app).finally(app.close);
  }

  // Starts the clock at a request to `sync/pull`, which leaves out loading the app, and stops it
  // when the time of the last sync appears in the storage. The frames are counted over the same
  // wait.
  async function firstSync(app: App) {
    await app.page.waitForRequest(/sync\/pull/);
    let frames = 0;
    const ms = await timed(async () => {
      frames = await framesDuring(app, () =>
        app.page.waitForFunction(() => localStorage.getItem('cloud_last_sync_at')),
      );
    });
    return { ms, frames };
  }

  const account = 'ada@example.org';
  // The loop below signs in to this same account for its first bare upload, so the token later
  // pulls those sessions.
  const token = await (await server.signIn(`bare-${account}`)).token();

  const timeBareUpload = (token: string) =>
    onDevice({ database }, ({ page }) =>
      timed(() => page.evaluate(bareUpload, { token, fields: SESSION_FIELDS })),
    );
  // Warms the server up, because the first upload would meet code that isn't compiled yet.
  await timeBareUpload(await (await server.signIn('warm-up@example.org')).token());
  const uploads: number[] = [];
  const bareUploads: number[] = [];
  // Three times, because half of an upload is waiting for the browser's storage, which is slow at times.
  for (const email of [account, 'bob@example.org', 'eve@example.org']) {
    uploads.push((await onDevice({ database, account: email }, firstSync)).ms);
    bareUploads.push(await timeBareUpload(await (await server.signIn(`bare-${email}`)).token()));
  }
  compare('first upload', median(uploads), median(bareUploads));

  const barePullMs = await onDevice({ database: empty }, ({ page }) =>
    timed(() => page.evaluate(barePull, { token, insert: INSERT })),
  );
  await onDevice({ database: empty, account }, async (app) => {
    const pull = await firstSync(app);
    compare('first pull', pull.ms, barePullMs);
    print('  frames meanwhile', pull.frames, 'a second');

    const syncNow = async () => {
      // Without the removal, the wait below would end at once on the time of the sync before.
      await app.page.evaluate(() => localStorage.removeItem('cloud_last_sync_at'));
      await app.press(/^Sync now/);
      await app.page.waitForFunction(() => localStorage.getItem('cloud_last_sync_at'));
    };
    // Goes uncounted, so that the counted sync comes right after a complete one.
    await syncNow();
    let requests = 0;
    app.page.on('request', (request) => (requests += Number(request.url().includes('/api/'))));
    await syncNow();
    print('a sync with nothing to do', requests, 'requests');
  });

  const bareImportMs = await onDevice({ database: empty }, async ({ page }) => {
    // Puts the text into the page beforehand, so that sending it there isn't part of the time.
    const text = await page.evaluateHandle((text) => ({ text }), backup);
    return timed(() =>
      text.evaluate(
        ({ text }, insert) => appDatabase().run(insert, JSON.stringify(JSON.parse(text).data.sessions)),
        INSERT,
      ),
    );
  });
  const importMs = await onDevice({ database: empty }, async (app) => {
    await app.press(/^Import backup/);
    // Starts waiting before the press, or the event could pass unnoticed.
    const picker = app.page.waitForEvent('filechooser');
    await app.press('Merge');
    await (await picker).setFiles({
      name: 'a.json',
      mimeType: 'application/json',
      buffer: Buffer.from(backup),
    });
    return timed(() =>
      app.page.waitForFunction(() => document.body.textContent?.includes('Import complete')),
    );
  });
  compare('import', importMs, bareImportMs);
  await close();
}
