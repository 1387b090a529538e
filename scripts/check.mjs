import { writeGlyphs } from './glyphs.mjs';
import { main, run, runLocal } from './setup.mjs';
import { writeTwinCheck } from './twins.mjs';

await main(async () => {
  // Writes the route types that a fresh clone lacks.
  runLocal('expo', ['customize', 'tsconfig.json']);
  writeGlyphs();
  writeTwinCheck();
  runLocal('tsc', ['--noEmit']);
  runLocal('biome', ['check', '--error-on-warnings']);
  runLocal('knip', ['--no-config-hints'], 'What is listed above is not used.');
  run('node', ['scripts/layers.mjs'], 'The layers above are not kept (see ARCHITECTURE.md).');
});
