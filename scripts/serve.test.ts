/*
 * Tests the server in processes of its own, because signals, closed outputs and exit codes can't
 * be tried on the test runner itself. `start` runs the script `SERVER`, waits until it prints its
 * port and hands back the process with what it has said so far. The last test starts the bundle
 * alone instead.
 */
import { execFileSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import { copyFileSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { ensureServer } from './setup.mjs';

/** A request to /fault causes an uncaught error outside of it. /lost also makes the database unusable. */
const SERVER = `
  import { serve } from './scripts/serve.mjs';
  const server = await serve(0, {
    databaseFile: ':memory:',
    intercept(request, answer) {
      const { pathname } = new URL(request.url);
      if (pathname === '/lost') server.context.db.script('BEGIN');
      if (pathname !== '/') setImmediate(() => { throw new Error(pathname); });
      return answer();
    },
  });
  console.log('port', server.port);`;

async function start(settings = {}) {
  // Port 0 in the script lets the system choose a free one, so `start` has to read it from the
  // output.
  const child = spawn(process.execPath, ['--input-type=module', '-e', SERVER], {
    env: { ...process.env, ...settings },
  });
  // The server ignores SIGHUP here and handles SIGTERM itself; SIGKILL ends it in any state.
  onTestFinished(() => void child.kill('SIGKILL'));
  // Listens from the beginning, so that an early exit isn't missed.
  const ended = once(child, 'exit');
  let said = '';
  for await (const text of child.stdout) {
    said += text;
    if (/port \d+/.test(said)) break;
  }
  return { child, ended, said, port: /port (\d+)/.exec(said)?.[1] };
}

test('with a blank Clerk key the server signs members in by itself, because the build treats the key as missing', async () => {
  expect((await start({ MARLEVO_CLERK_KEY: ' \r' })).said).toContain('sign-in codes appear here');
}, 60_000);

test('the server survives a closed output, a closed terminal and uncaught errors, but not the loss of its data', async () => {
  const { child, ended, port } = await start();
  // Nobody reads the server's output any more.
  for (const output of [child.stdout, child.stderr]) output.destroy();
  const get = (path: string) => fetch(`http://localhost:${port}${path}`).then(({ status }) => status);
  for (const path of ['/fault', '/fault', '/']) expect(await get(path)).toBe(404);
  // The output is a pipe and no terminal, so the server ignores this signal.
  child.kill('SIGHUP');
  expect(await get('/')).toBe(404);
  // This leaves a transaction open. The error that follows makes the server try `BEGIN IMMEDIATE`,
  // which fails inside another transaction, so it exits with 1 and without a signal.
  await get('/lost');
  expect(await ended).toEqual([1, null]);
}, 60_000);

test('the bundled server starts without `node_modules`, which an update replaces', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'server-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  copyFileSync(await ensureServer(), join(folder, 'server.mjs'));
  const script = `
    const { startServer } = await import('./server.mjs');
    await (await startServer({ databaseFile: ':memory:', deliverCode() {} })).close();`;
  // Throws if the script fails, which fails the test. Imports resolve from the temporary folder,
  // which holds only the bundle.
  execFileSync(process.execPath, ['--input-type=module', '-e', script], { cwd: folder });
}, 60_000);
