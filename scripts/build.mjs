import './outlive.mjs';
import { build, noteAttempt, takeLastSettings } from './builds.mjs';
import { ensurePackages, main } from './setup.mjs';

const isPartOfStart = process.argv[2] === 'start';

// Builds what the server serves from its next start on, and leaves the running one alone: npm run build
await main(
  async () => {
    await build();
    if (!isPartOfStart) console.log('The build is ready. The server takes it at its next start.');
  },
  async () => {
    if (!isPartOfStart) {
      takeLastSettings();
      // If the server is restarted during the build, it must not begin a second one.
      noteAttempt();
    }
    await ensurePackages();
  },
);
