import { catalogue as tamil } from '@/locales/ta';
import { sampleDatabase } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

test('a script that Inter lacks is bold where Latin is, and its wide words fit a small phone', async () => {
  const { open, page } = await openApp({
    size: { width: 360, height: 640 },
    database: await sampleDatabase({ app_language: 'ta' }),
  });
  await open('/stats');
  for (const name of [tamil.tabs.stats, ...Object.values(tamil.misc.segments)]) {
    const label = page.getByText(name, { exact: true }).filter({ visible: true }).first();
    await expect(label).toHaveCSS('font-weight', '600');
    await expect.poll(() => label.evaluate((line) => line.scrollWidth - line.clientWidth)).toBe(0);
  }
});
