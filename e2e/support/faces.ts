import { focus } from '@/locales/en/focus';
import { home } from '@/locales/en/home';
import type { App } from './browser';

export const LANDSCAPE = { width: 915, height: 412 };

/** The English names, in the pickers' order. */
export const RINGS: string[] = Object.values(home.ringStyles);
export const CLOCKS: string[] = Object.values(focus.clockStyles);
const CLOCK_IDS = Object.keys(focus.clockStyles) as (keyof typeof focus.clockStyles)[];

/** Whether the carousel's arrows are shown or not. */
export const nextRing = (app: App) => app.button(app.texts.home.ringCarousel.next).dispatchEvent('click');

export const openFocus = (app: App) => app.press(app.texts.home.a11y.fullScreen);

/** The focus screen's ground, which says whether the controls are shown, under the menu too. */
export const ground = ({ page }: App) =>
  page.locator('role=button').filter({ has: page.locator('role=timer') });

/** From the focus screen without its controls, and back to that. It waits for nothing to stand still. */
export async function chooseClock(app: App, englishName: string) {
  const name: string = app.texts.focus.clockStyles[CLOCK_IDS[CLOCKS.indexOf(englishName)]!];
  for (const button of [ground(app), app.button(app.texts.focus.clockStyle), app.button(name)])
    await button.dispatchEvent('click');
  await app.page.getByRole('button', { name, exact: true, pressed: true }).waitFor();
  await ground(app).dispatchEvent('click');
}
