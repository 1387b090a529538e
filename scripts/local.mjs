import { main, runLocal } from './setup.mjs';

// Runs an installed tool: node scripts/local.mjs vitest run streak
await main(() => runLocal(process.argv[2], process.argv.slice(3)));
