import { existsSync, readFileSync, rmSync } from 'node:fs';
import { basename } from 'node:path';
import { ensureBuild, ensureChromium, root, runLocal } from './setup.mjs';

const REPORT = `${root}build/browser-tests.json`;
const OPTIONS = [
  '--config=e2e/vitest.config.mts',
  '--reporter=default',
  '--reporter=json',
  `--outputFile=${REPORT}`,
];

/** Whether all tests of a file are over, and none has failed. */
const hasPassed = ({ status, assertionResults: tests }) =>
  status === 'passed' && tests.length > 0 && tests.every((test) => test.status !== 'pending');

/** Returns the failed tests of a file with their pictures, or only the file if it failed outside its tests. */
function failuresOf({ name, message, assertionResults }) {
  const failed = assertionResults.filter(({ status }) => status === 'failed');
  if (failed.length === 0) return [`  ${basename(name)}: ${message || 'ended early'}`];
  return failed.flatMap(({ title, meta }) => [
    `  ${basename(name)}: ${title}`,
    ...(meta.pictures ?? []).map((picture) => `    ${picture}`),
  ]);
}

/**
 * Runs the browser tests. They run in real time, so one may fail only because the machine was busy. The files
 * of failed tests therefore run once more at the end, one after another. Tests that pass only then are named
 * when this process ends.
 */
export async function runBrowserTests(args = []) {
  await ensureChromium();
  await ensureBuild();
  const runTests = (...more) =>
    runLocal('vitest', ['run', ...OPTIONS, ...args, ...more], 'Browser tests failed.');
  rmSync(REPORT, { force: true });
  try {
    await runTests();
  } catch (trouble) {
    const files = existsSync(REPORT) ? JSON.parse(readFileSync(REPORT, 'utf8')).testResults : [];
    const passed = files.filter(hasPassed);
    const failed = files.filter((file) => !hasPassed(file));
    if (failed.length === 0) throw trouble;
    console.log('\nThe files of the failed tests run once more.');
    await runTests('--no-file-parallelism', ...passed.map(({ name }) => `--exclude=**/${basename(name)}`));
    const failures = failed.flatMap(failuresOf).join('\n');
    process.once('exit', () =>
      console.log(`\nThese browser tests passed only at the second try:\n${failures}`),
    );
  }
}
