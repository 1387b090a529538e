import { join } from 'node:path';
import './outlive.mjs';
import { ensureServer, readSettings, root, Trouble } from './setup.mjs';

/**
 * Starts the server in this process, with its data in `data/`. Without a `bundle`, it uses that of
 * `ensureServer`.
 */
export async function serve(port, { bundle, ...options }) {
  const { HOST, BEHIND_PROXY } = process.env;
  const { apiBaseUrl, clerkPublishableKey } = readSettings().extra;
  const { startServer } = await import(bundle ?? (await ensureServer()));
  const server = await startServer({
    port,
    host: HOST || undefined,
    ownHosts: [HOST?.toLowerCase(), apiBaseUrl && new URL(apiBaseUrl).hostname].filter(Boolean),
    isBehindProxy: BEHIND_PROXY?.trim() === '1',
    databaseFile: join(root, 'data', 'server.db'),
    clerkPublishableKey,
    deliverCode: (email, code) => console.log(`Sign-in code for ${email}: ${code}`),
    ...options,
  }).catch((error) => {
    throw new Trouble(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is taken. Choose another one with PORT=${port + 1} before the command.`
        : `The server could not start: ${error.message}`,
    );
  });
  // An uncaught error must not stop others' requests. The server ends only if it can't store anything.
  process.on('uncaughtException', (error) => {
    console.error('Something failed beside all requests:', error);
    try {
      server.context.db.script('BEGIN IMMEDIATE; COMMIT');
    } catch (trouble) {
      console.error('The server ends, since its data is out of reach:', trouble);
      process.exit(1);
    }
  });
  let isEnding = false;
  for (const signal of ['SIGINT', 'SIGTERM']) {
    process.on(signal, () => {
      // After Ctrl+C the signal comes twice, because npm passes it on.
      if (!isEnding) server.close().finally(() => process.exit());
      isEnding = true;
    });
  }
  if (!clerkPublishableKey) console.log('\nThis server sends no e-mail: sign-in codes appear here.');
  return server;
}
