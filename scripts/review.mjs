import { join } from 'node:path';
import { importTypeScript, main, root, Trouble } from './setup.mjs';

// What waits for a person's check: npm run review [approve|keep-off|ban|clear-name <account>|restore|remove <message>]
await main(async () => {
  const { review } = await importTypeScript('server/review.ts');
  try {
    const waiting = review(join(root, 'data', 'server.db'), ...process.argv.slice(2));
    for (const [kind, rows] of Object.entries(waiting)) {
      if (rows.length > 0) console.table(rows);
      else console.log(`No ${kind} wait for a check.`);
    }
  } catch (error) {
    throw new Trouble(error.message);
  }
});
