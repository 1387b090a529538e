import { ensureBuild, ensureChromium, mainOfTests, runLocal } from './setup.mjs';

// The browser tests, all or those named: npm run e2e timer
await mainOfTests(async () => {
  await ensureChromium();
  await ensureBuild();
  await runLocal('vitest', ['run', '--config', 'e2e/vitest.config.mts', ...process.argv.slice(2)]);
});
