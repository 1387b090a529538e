import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import { serve } from './serve.mjs';
import { main, root } from './setup.mjs';

const METRO_PORT = process.env.RCT_METRO_PORT || '8081';

/** Starts the server for use with Metro, and returns the build settings with the addresses of both. */
async function serveBesideMetro() {
  const { HOST, PORT } = process.env;
  const host = HOST && HOST !== '0.0.0.0' ? HOST : 'localhost';
  const allowedOrigins = [`http://localhost:${METRO_PORT}`, `http://${host}:${METRO_PORT}`];
  const { port } = await serve(Number(PORT || 8090), { allowedOrigins });
  // Makes "localhost" mean this machine on an attached phone or emulator, once there is one.
  const adb = process.env.ANDROID_HOME ? join(process.env.ANDROID_HOME, 'platform-tools', 'adb') : 'adb';
  if (spawnSync(adb, ['version']).status === 0) {
    const reverse = spawn(adb, ['wait-for-device', 'reverse', `tcp:${port}`, `tcp:${port}`]);
    process.once('exit', () => reverse.kill());
  }
  return {
    MARLEVO_API_URL: `http://${host}:${port}`,
    // Without a web build the server has no files; Metro serves those of `public/`.
    MARLEVO_FOCUS_SOUNDS_URL:
      process.env.MARLEVO_FOCUS_SOUNDS_URL || `http://${host}:${METRO_PORT}/focus-sounds/`,
  };
}

// Runs a command of Expo's with a server for the app: node scripts/dev.mjs run:android
await main(async () => {
  const addresses = process.env.MARLEVO_API_URL ? {} : await serveBesideMetro();
  const expo = spawn(join(root, 'node_modules', '.bin', 'expo'), process.argv.slice(2), {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ...addresses },
  });
  process.once('exit', () => expo.kill());
  const [status] = await once(expo, 'exit');
  process.exit(status ?? 0);
});
