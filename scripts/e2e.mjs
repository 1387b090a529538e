import { runBrowserTests } from './browserTests.mjs';
import { mainOfTests } from './setup.mjs';

// Runs all browser tests, or only the named ones: npm run e2e timer
await mainOfTests(() => runBrowserTests(process.argv.slice(2)));
