import { sampleDatabase } from './support/sampleDatabase';
import { openApp, test } from './support/test';

test('a signed-in device fetches its record at start', async () => {
  const app = await openApp({ database: await sampleDatabase(), account: 'ada@example.org' });
  const record = app.page.waitForResponse((answer) => answer.url().endsWith('/api/me') && answer.ok());
  await app.open('/');
  await record;
});
