/*
 * Brings the generated files up to date and then runs the static checks on the source one after
 * another. A tool that fails rejects its `await`, so the later ones don't run.
 */
import { writeGlyphs } from './glyphs.mjs';
import { main, run, runLocal } from './setup.mjs';
import { writeTwinCheck } from './twins.mjs';

await main(async () => {
  // Writes the route types that a fresh clone lacks.
  await runLocal('expo', ['customize', 'tsconfig.json']);
  writeGlyphs();
  writeTwinCheck();
  await runLocal('tsc', ['--noEmit']);
  await runLocal('biome', ['check', '--error-on-warnings']);
  await runLocal('knip', ['--no-config-hints'], 'What is listed above is not used.');
  await run('node', ['scripts/layers.mjs'], 'The layers above are not kept (see ARCHITECTURE.md).');
});
