/*
 * Photographs a fixed list of views in several editions and joins the pictures into one sheet.
 * Each edition has its own app, in which the views are taken in turn; the pictures become HTML
 * figures, which a last, wide page lays out and captures. Faults that the apps report are printed
 * but don't stop the run.
 */
import { mkdirSync } from 'node:fs';
import { root } from '../scripts/setup.mjs';
import { type App, type Device, startBrowser } from './browser';
import { sampleRecord } from './sampleRecord';

interface View {
  path: string;
  /** The names of the buttons that lead from the page to the view. */
  press?: string[];
}

/**
 * All views of an edition share one app, so what one changes can show in the next. The view that
 * starts a session therefore belongs at the end.
 */
const VIEWS: View[] = [
  { path: '/' },
  { path: '/', press: ['Set daily goal'] },
  { path: '/set-timer' },
  { path: '/daily-goals' },
  { path: '/rearrange-subjects' },
  { path: '/log-session' },
  { path: '/session-detail?id=1' },
  { path: '/sessions' },
  { path: '/settings' },
  { path: '/settings/about' },
  { path: '/settings/about', press: ['Reset App Data'] },
  { path: '/', press: ['Start Studying'] },
];

const EDITIONS: { name: string; theme: 'dark' | 'light'; device?: Device }[] = [
  { name: 'dark', theme: 'dark' },
  { name: 'light', theme: 'light' },
  { name: 'right to left', theme: 'dark', device: { rtl: true } },
];

const SETTLE_MS = 1500;

async function picture({ open, page }: App, { path, press = [] }: View): Promise<string> {
  await open(path);
  await page.waitForTimeout(SETTLE_MS);
  for (const name of press) {
    // The name matches any part regardless of case, and first() settles which button is meant if
    // several match.
    await page.getByRole('button', { name }).first().click();
    await page.waitForTimeout(SETTLE_MS);
  }
  // The picture is embedded as base64, so the sheet needs no image files.
  const png = (await page.screenshot()).toString('base64');
  const caption = [path, ...press].join(' › ');
  return `<figure><img src="data:image/png;base64,${png}"><figcaption>${caption}</figcaption></figure>`;
}

/** One picture of every screen: `build/look.png`. */
export default async function look() {
  const browser = await startBrowser();
  // The editions run side by side, yet Promise.all returns their rows in the order of the list.
  const rows = await Promise.all(
    EDITIONS.map(async ({ name, theme, device }) => {
      const app = await browser.openApp({ ...device, record: await sampleRecord({ theme }) });
      const pictures: string[] = [];
      // One at a time, because the views share a single page.
      for (const view of VIEWS) pictures.push(await picture(app, view));
      for (const fault of app.faults) console.error(`${name}: ${fault}`);
      await app.close();
      return `<h2>${name}</h2><div>${pictures.join('')}</div>`;
    }),
  );
  // With margins of 24 px and five gaps of 20 px, a width of 2200 leaves 342 px for each of the
  // six columns; the twelve views fill two rows.
  const sheet = await browser.openApp({ size: { width: 2200, height: 800 } });
  await sheet.page.setContent(`<style>
    body { margin: 24px; background: #777; color: #fff; font: 15px system-ui }
    div { display: grid; grid-template-columns: repeat(6, 1fr); gap: 20px }
    figure { margin: 0 } img { width: 100%; border-radius: 20px; display: block }
    figcaption { margin-top: 6px }</style>${rows.join('')}`);
  mkdirSync(`${root}/build`, { recursive: true });
  await sheet.page.screenshot({ path: `${root}/build/look.png`, fullPage: true });
  await browser.close();
  console.log('build/look.png');
}
