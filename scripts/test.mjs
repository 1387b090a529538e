import { runBrowserTests } from './browserTests.mjs';
import { ensureBuild, ensureChromium, mainOfTests, run, runBeside, showAll } from './setup.mjs';

const step = async (title, work) => {
  console.log(`\n— ${title}`);
  const start = Date.now();
  await work();
  console.log(`  ${((Date.now() - start) / 1000).toFixed(1)} s`);
};

const runPhoneTests = (args, niceness) =>
  runBeside('jest', ['-c', 'phone/jest.config.js', ...args], niceness);

await mainOfTests(async () => {
  await step('Types, lint and layers', () => run('node', ['scripts/check.mjs']));
  await step('Texts', () => run('node', ['scripts/texts.mjs'], 'No screen reads the texts above.'));
  // The builds leave most cores idle, so tests run at the same time. The first phone test keeps the usual
  // priority, because the others wait for it.
  const firstPhoneTest = runPhoneTests(['phone/app'], 0);
  const unitTests = runBeside('vitest', ['run']);
  // The first test has compiled the whole app for the others. Jest reuses that only if its options are the
  // same, so the others don't exclude `phone/app`.
  const phoneTests = firstPhoneTest.then(() =>
    Promise.all(['1/3', '2/3', '3/3'].map((part) => runPhoneTests(['--shard', part]))),
  );
  await step('Web build', ensureBuild);
  const androidBundle = runBeside('expo', ['export', '-p', 'android', '--output-dir', 'build/android']);
  await step('Unit tests', async () => showAll([await unitTests]));
  await step('Android bundle', async () => showAll([await androidBundle]));
  await step('Browser tests', async () => {
    await ensureChromium(true);
    await runBrowserTests();
  });
  await step('Android side', async () => showAll([await firstPhoneTest, ...(await phoneTests)]));
});
