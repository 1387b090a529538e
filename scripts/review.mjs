import { join } from 'node:path';
import { ensurePackages, importTypeScript, main, root, Trouble } from './setup.mjs';

// The accounts that wait for a person's check: npm run review [approve|keep-off <id>]
await main(async () => {
  ensurePackages();
  const { review } = await importTypeScript('server/leaderboard/review.ts');
  try {
    const waiting = review(join(root, 'data', 'server.db'), ...process.argv.slice(2));
    if (waiting.length > 0) console.table(waiting);
    else console.log('No account waits for a check.');
  } catch (error) {
    throw new Trouble(error.message);
  }
});
