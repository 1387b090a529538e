import { join } from 'node:path';
import { ensurePackages, importTypeScript, main, root, Trouble } from './setup.mjs';

// The accounts that wait for a person's check: npm run review [approve|keep-off <id>]
await main(async () => {
  ensurePackages();
  const { review } = await importTypeScript('server/leaderboard/review.ts');
  try {
    console.table(review(join(root, 'data', 'server.db'), ...process.argv.slice(2)));
  } catch (error) {
    throw new Trouble(error.message);
  }
});
