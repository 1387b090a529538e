import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { expect, onTestFinished, test } from 'vitest';

/** Each request to /fault fails beside its answer; one to /lost leaves the database unusable as well. */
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

test('the server outlives its reader, its terminal and any fault but the loss of its data', async () => {
  const child = spawn(process.execPath, ['--input-type=module', '-e', SERVER]);
  onTestFinished(() => void child.kill('SIGKILL'));
  const ended = once(child, 'exit');
  let port: string | undefined;
  for await (const text of child.stdout) {
    port = /port (\d+)/.exec(text)?.[1];
    if (port) break;
  }
  // Nobody reads on.
  for (const output of [child.stdout, child.stderr]) output.destroy();
  const get = (path: string) => fetch(`http://localhost:${port}${path}`).then(({ status }) => status);
  for (const path of ['/fault', '/fault', '/']) expect(await get(path)).toBe(404);
  child.kill('SIGHUP');
  expect(await get('/')).toBe(404);
  await get('/lost');
  expect(await ended).toEqual([1, null]);
}, 60_000);
