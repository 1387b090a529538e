/*
 * Replays the recorded requests of older app versions against a fresh server, one test for each
 * JSON file in this folder. The requests run one after another in the recorded order, with the
 * server's clock set to the time of each. The listener fills in a request before it is sent and
 * hears the answer afterwards, so no request may overtake an earlier one. Statuses are compared on
 * the way, and the responses at the end.
 */
import { once } from 'node:events';
import { readdirSync, readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { expect, onTestFinished, test } from 'vitest';
import { startTestServer } from '../testing/testServer';
import { createListener, type Example, type Recording } from './recording';

const FOLDER = import.meta.dirname;
/**
 * `flatMap` drops the empty arrays of files that aren't JSON: `1.2.0.json` gives `1.2.0`, this
 * test file gives nothing.
 */
const versions = readdirSync(FOLDER).flatMap((file) => file.match(/^(.+)\.json$/)?.[1] ?? []);

function bodyOf({ headers, body }: Example) {
  if (typeof body === 'string') return Buffer.from(body, 'base64');
  const text = JSON.stringify(body);
  return headers?.['Content-Encoding'] === 'gzip' ? gzipSync(text) : text;
}

test.each(versions)('the server still serves version %s of the app', async (version) => {
  const recording: Recording = JSON.parse(readFileSync(`${FOLDER}/${version}.json`, 'utf8'));
  const listener = createListener();
  let now = 0;
  const server = await startTestServer({ now: () => now, deliverCode: listener.deliverCode });
  onTestFinished(server.close);
  const closed: Promise<unknown>[] = [];

  for (const example of recording.requests) {
    now = example.at;
    const filled: Example = JSON.parse(listener.fill(JSON.stringify(example)));
    const [method, path] = filled.request.split(' ') as [string, string];
    if (example.messages) {
      const socket = new WebSocket(server.address.replace('http', 'ws') + path);
      socket.onmessage = ({ data }) => listener.hear(example.request, data);
      closed.push(once(socket, 'close'));
      // A refused socket closes without ever opening, so waiting for `open` alone would hang.
      await Promise.race([once(socket, 'open'), closed.at(-1)]);
      for (const message of example.messages) socket.send(message);
    } else {
      const response = await server.ask(path, { method, headers: filled.headers, body: bodyOf(filled) });
      const text = await response.text();
      expect(response.status, `${text}\n${JSON.stringify(example)}`).toBe(example.status);
      listener.hear(example.request, text);
    }
  }
  // The server closes all sockets when the account is deleted.
  await Promise.all(closed);
  expect(listener.missing(recording.responses)).toEqual([]);
});
