import { ensureBuild, ensureChromium, mainOfTests, runLocal } from './setup.mjs';

// Runs all browser tests, or only the named ones: npm run e2e timer
await mainOfTests(async () => {
  await ensureChromium();
  await ensureBuild();
  await runLocal('vitest', ['run', '--config', 'e2e/vitest.config.mts', ...process.argv.slice(2)]);
});
