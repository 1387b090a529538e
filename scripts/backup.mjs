import { join } from 'node:path';
import { importTypeScript, main, root, Trouble } from './setup.mjs';

// Copies the server's data, also while it runs: npm run backup [file]
await main(async () => {
  const { backUp } = await importTypeScript('server/backup.ts');
  const target = process.argv[2] ?? join(root, 'data', 'backup.db');
  await backUp(join(root, 'data', 'server.db'), target).catch((error) => {
    throw new Trouble(`The backup failed: ${error.message}`);
  });
  console.log(`The backup is ${target}.`);
});
