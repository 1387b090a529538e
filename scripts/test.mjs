import { ensureBuild, ensurePackages, main, run, runLocal } from './setup.mjs';

const step = (title, work) => {
  console.log(`\n— ${title}`);
  const start = Date.now();
  work();
  console.log(`  ${((Date.now() - start) / 1000).toFixed(1)} s`);
};

await main(async () => {
  ensurePackages();
  step('Types, lint and layers', () => run('node', ['scripts/check.mjs']));
  step('Texts', () => run('node', ['scripts/texts.mjs'], 'No screen reads the texts above.'));
  step('Unit tests', () => runLocal('vitest', ['run']));
  step('Android side', () => runLocal('jest', ['-c', 'phone/jest.config.js']));
  step('Web build', ensureBuild);
  step('Android bundle', () =>
    runLocal('expo', ['export', '-p', 'android', '--output-dir', 'build/android']),
  );
  step('Browser tests', () => run('node', ['scripts/e2e.mjs']));
});
