/*
 * Takes pictures of the app's screens by feature, look and language, and saves a contact sheet for
 * each feature and look. Features are handled in turn, the looks of one feature side by side. For
 * each look, a browser opens every sheet in a fresh app, gathers its views as HTML figures and
 * captures them together on one wide page.
 */
import { mkdirSync, readdirSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { type AppLanguage, isAppLanguage, isRtlLanguage } from '@/core/languages';
import type { TextTree } from '@/locales';
import { root, Trouble } from '../../scripts/setup.mjs';
import { type App, startBrowser } from '../support/browser';
import { sampleDatabase } from '../support/sampleDatabase';
import type { Sheet, View } from './sheet';

type Browser = Awaited<ReturnType<typeof startBrowser>>;

const LOOKS = {
  dark: { theme: 'dark', rtl: false },
  light: { theme: 'light', rtl: false },
  rtl: { theme: 'dark', rtl: true },
} as const;

const SMALL_PHONE = { width: 360, height: 640 };
/** Turns off font hinting, which spaces letters unevenly, as no phone does. */
const EVEN_TEXT = '--font-render-hinting=none';
/**
 * The wait before a picture unless the sheet sets its own; a third of it, 500 ms, follows each
 * press.
 */
const SETTLE_MS = 1500;

interface Options {
  look: keyof typeof LOOKS;
  language: AppLanguage;
  small: boolean;
}

/**
 * Follows a dotted key through the catalogue: "settings.backup.importRow" takes three steps. A
 * missing step gives undefined instead of an error, so the caller can use the key itself as the
 * name.
 */
const textOf = (catalogue: TextTree, key: string) =>
  key.split('.').reduce<string | TextTree | undefined>((node, name) => (node as TextTree)?.[name], catalogue);

/**
 * Without a path the app stays where the previous view left it, so the order of a sheet's views
 * matters. Presses come first, then act, then the wait.
 */
async function picture(app: App, catalogue: TextTree, view: View, settleMs = SETTLE_MS): Promise<string> {
  const { path, press = [], caption = [path, ...press].join(' › ') } = view;
  if (path) await app.open(path);
  for (const key of press) {
    const name = String(textOf(catalogue, key) ?? key);
    const named = (role: 'button' | 'tab' | 'switch') => app.page.getByRole(role, { name });
    // A key may name a button, a tab or a switch. If several elements match, the last one in
    // document order is pressed.
    await named('button').or(named('tab')).or(named('switch')).last().click();
    await app.page.waitForTimeout(SETTLE_MS / 3);
  }
  await view.act?.(app);
  await app.page.waitForTimeout(settleMs);
  const png = (await app.page.screenshot()).toString('base64');
  return `<figure><img src="data:image/png;base64,${png}"><figcaption>${caption}</figcaption></figure>`;
}

/**
 * Opens one app for the whole sheet and closes it afterwards, so its views share their state but
 * no other sheet's. Views are taken one after another for the same reason.
 */
async function pictures(browser: Browser, sheet: Sheet, { look, language, small }: Options): Promise<string> {
  const { theme, rtl } = LOOKS[look];
  const { catalogue } = await import(`../../src/locales/${language}/index.ts`);
  // Later entries win: the sheet's settings can replace the theme and language, and its device can
  // replace the size, direction and texts. A right-to-left language is mirrored in every look.
  const app = await browser.openApp({
    size: small ? SMALL_PHONE : undefined,
    rtl: rtl || isRtlLanguage(language),
    database: await sampleDatabase({ theme, app_language: language, ...sheet.settings }),
    texts: catalogue,
    ...sheet.device,
  });
  // Comes before the first view, so that whatever it sets up shows in all of them.
  await sheet.prepare?.(app);
  let html = '';
  for (const view of sheet.views) html += await picture(app, catalogue, view, sheet.settleMs);
  for (const fault of app.faults) console.error(`${look}: ${fault}`);
  await app.close();
  return html;
}

/**
 * Pictures of every screen, a file for each feature and look: `build/look/home-dark.png`.
 *
 * npm run look -- [feature …] [--look dark|light|rtl] [--language hi] [--small]
 */
export default async function look(args: string[]) {
  const { values, positionals } = parseArgs({
    args,
    allowPositionals: true,
    options: { look: { type: 'string' }, language: { type: 'string' }, small: { type: 'boolean' } },
  });
  const { language = 'en', small = false } = values;
  if (!isAppLanguage(language)) throw new Trouble(`The app has no language "${language}".`);
  const all = readdirSync(`${root}e2e/look/sheets`).map((file) => file.replace('.ts', ''));
  // Without --look, each name is compared with itself, so all the looks stay.
  const looks = (Object.keys(LOOKS) as Options['look'][]).filter((name) => name === (values.look ?? name));

  mkdirSync(`${root}build/look`, { recursive: true });
  // The features named on the command line, or one for each file in the sheets folder if none is
  // named.
  for (const feature of positionals.length > 0 ? positionals : all) {
    const { sheets }: { sheets: Sheet[] } = await import(`./sheets/${feature}.ts`);
    await Promise.all(
      looks.map(async (look) => {
        // Each look has its own server, or sync would give an account the same theme in all of them.
        const browser = await startBrowser([EVEN_TEXT]);
        let html = '';
        for (const sheet of sheets) html += await pictures(browser, sheet, { look, language, small });
        const { page } = await browser.openApp({ size: { width: 1900, height: 400 } });
        await page.setContent(`<style>
          body { margin: 16px; background: #777; color: #fff; font: 14px system-ui; display: flex; flex-wrap: wrap; gap: 16px }
          figure { margin: 0; width: min-content } img { max-height: 760px; border-radius: 16px; display: block }
          figcaption { margin-top: 6px }</style>${html}`);
        // Uses the language as given, not the default, so a plain run gives "home-dark" and one
        // with --language hi --small gives "home-dark-hi-small".
        const name = [feature, look, values.language, small && 'small'].filter(Boolean).join('-');
        await page.screenshot({ path: `${root}build/look/${name}.png`, fullPage: true });
        await browser.close();
        console.log(`build/look/${name}.png`);
      }),
    );
  }
}
