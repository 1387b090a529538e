import { join } from 'node:path';
import { importTypeScript, main, root, Trouble } from './setup.mjs';

// Lists what a person has to check, or settles one of these cases:
// npm run review [approve|keep-off|ban|clear-name|delete <account>|restore|remove <message>]
await main(async () => {
  const { review } = await importTypeScript('server/review.ts');
  try {
    const waiting = await review(join(root, 'data', 'server.db'), ...process.argv.slice(2));
    for (const [kind, rows] of Object.entries(waiting)) {
      console.log(rows.length > 0 ? `\nThese ${kind} wait for a check:` : `\nNo ${kind} wait for a check.`);
      for (const row of rows) console.log({ ...row });
    }
  } catch (error) {
    throw new Trouble(error.message);
  }
});
