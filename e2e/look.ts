import { mkdirSync } from 'node:fs';
import { root } from '../scripts/setup.mjs';
import { type Device, startBrowser } from './browser';
import { sampleRecord } from './sampleRecord';

const PAGES = [
  ...['/', '/stats', '/friends', '/achievements', '/settings'],
  ...[
    '/set-timer',
    '/daily-goals',
    '/rearrange-subjects',
    '/log-session',
    '/session-detail?id=1',
    '/sessions',
  ],
  ...['/settings/appearance', '/settings/study', '/settings/notifications', '/settings/language'],
  ...['/settings/regional', '/settings/account', '/settings/backup', '/settings/about'],
];

const EDITIONS: { name: string; theme: 'dark' | 'light'; device?: Device }[] = [
  { name: 'dark', theme: 'dark' },
  { name: 'light', theme: 'light' },
  { name: 'right to left', theme: 'dark', device: { rtl: true } },
];

/** One picture of every screen: `build/look.png`. */
export default async function look() {
  const browser = await startBrowser();
  const rows = await Promise.all(
    EDITIONS.map(async ({ name, theme, device }) => {
      const app = await browser.openApp({ ...device, record: await sampleRecord({ theme }) });
      const pictures: string[] = [];
      for (const path of PAGES) {
        await app.open(path);
        await app.page.waitForTimeout(1200);
        const picture = (await app.page.screenshot()).toString('base64');
        pictures.push(
          `<figure><img src="data:image/png;base64,${picture}"><figcaption>${path}</figcaption></figure>`,
        );
      }
      for (const fault of app.faults) console.error(`${name}: ${fault}`);
      await app.close();
      return `<h2>${name}</h2><div>${pictures.join('')}</div>`;
    }),
  );
  const sheet = await browser.openApp({ size: { width: 100 + PAGES.length * 218, height: 800 } });
  await sheet.page.setContent(`<style>
    body { margin: 24px; background: #777; color: #fff; font: 14px system-ui }
    div { display: flex; gap: 10px } figure { margin: 0 } img { width: 206px; border-radius: 12px; display: block }
    figcaption { margin-top: 6px }</style>${rows.join('')}`);
  mkdirSync(`${root}/build`, { recursive: true });
  await sheet.page.screenshot({ path: `${root}/build/look.png`, fullPage: true });
  await browser.close();
  console.log('build/look.png');
}
