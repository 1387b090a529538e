import { mainOfTests, runLocal } from './setup.mjs';

// Runs an installed tool: node scripts/local.mjs vitest run streak
await mainOfTests(() => runLocal(process.argv[2], process.argv.slice(3)));
