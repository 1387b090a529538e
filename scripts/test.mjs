import { ensureBuild, mainOfTests, run, startLocal } from './setup.mjs';

const step = async (title, work) => {
  console.log(`\n— ${title}`);
  const start = Date.now();
  await work();
  console.log(`  ${((Date.now() - start) / 1000).toFixed(1)} s`);
};

await mainOfTests(async () => {
  await step('Types, lint and layers', () => run('node', ['scripts/check.mjs']));
  await step('Texts', () => run('node', ['scripts/texts.mjs'], 'No screen reads the texts above.'));
  // The builds and the Android side leave most cores idle, so tests go on beside them.
  const androidSide = startLocal('jest', ['-c', 'phone/jest.config.js']);
  const unitTests = startLocal('vitest', ['run']);
  await step('Web build', ensureBuild);
  const androidBundle = startLocal('expo', ['export', '-p', 'android', '--output-dir', 'build/android']);
  await step('Unit tests', unitTests);
  await step('Android bundle', androidBundle);
  await step('Browser tests', () => run('node', ['scripts/e2e.mjs']));
  await step('Android side', androidSide);
});
