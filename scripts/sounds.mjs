import { main } from './setup.mjs';

// Loaded once the packages are there: npm run sounds [-- ocean chime]
await main(() => import('./sounds/index.mjs'));
