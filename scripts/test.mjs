import { ensureBuild, mainOfTests, run, runLocal, startLocal } from './setup.mjs';

const step = async (title, work) => {
  console.log(`\n— ${title}`);
  const start = Date.now();
  await work();
  console.log(`  ${((Date.now() - start) / 1000).toFixed(1)} s`);
};

await mainOfTests(async () => {
  await step('Types, lint and layers', () => run('node', ['scripts/check.mjs']));
  await step('Texts', () => run('node', ['scripts/texts.mjs'], 'No screen reads the texts above.'));
  // It takes long, but only one core. The browser tests get the machine for themselves.
  const androidSide = startLocal('jest', ['-c', 'phone/jest.config.js']);
  await step('Unit tests', () => runLocal('vitest', ['run']));
  await step('Web build', ensureBuild);
  await step('Android bundle', () =>
    runLocal('expo', ['export', '-p', 'android', '--output-dir', 'build/android']),
  );
  await step('Android side', androidSide);
  await step('Browser tests', () => run('node', ['scripts/e2e.mjs']));
});
