import { ensureBuild, ensureChromium, ensurePackages, main, run, runLocal } from './setup.mjs';

const step = (title, work) => {
  console.log(`\n— ${title}`);
  const start = Date.now();
  work();
  console.log(`  ${((Date.now() - start) / 1000).toFixed(1)} s`);
};

await main(async () => {
  ensurePackages();
  step('Types', () => {
    // Writes the route types that a fresh clone lacks.
    runLocal('expo', ['customize', 'tsconfig.json']);
    runLocal('tsc', ['--noEmit']);
  });
  step('Lint', () => {
    runLocal('biome', ['check', '--error-on-warnings']);
    run('node', ['scripts/floors.mjs'], 'The floors above are not kept (see ARCHITECTURE.md).');
  });
  step('Unit tests', () => runLocal('vitest', ['run']));
  step('Browser build', ensureBuild);
  step('Android bundle', () =>
    runLocal('expo', ['export', '-p', 'android', '--output-dir', 'build/android']),
  );
  step('Browser tests', () => {
    ensureChromium();
    runLocal('vitest', ['run', '--config', 'e2e/vitest.config.mts']);
  });
});
