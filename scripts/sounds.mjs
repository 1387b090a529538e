import { main } from './setup.mjs';

// Imports the sounds only once their packages are installed: npm run sounds [-- ocean chime]
await main(() => import('./sounds/index.mjs'));
