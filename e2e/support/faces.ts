import { focus } from '@/locales/en/focus';
import { home } from '@/locales/en/home';
import type { App } from './browser';

export const LANDSCAPE = { width: 915, height: 412 };

/** The English names, in the pickers' order. */
export const RINGS: string[] = Object.values(home.ringStyles);
export const CLOCKS: string[] = Object.values(focus.clockStyles);
const CLOCK_IDS = Object.keys(focus.clockStyles) as (keyof typeof focus.clockStyles)[];

/** Chooses the next ring style, even while the carousel's arrows are hidden. */
export const nextRing = (app: App) => app.button(app.texts.home.ringCarousel.next).dispatchEvent('click');

export const openFocus = (app: App) => app.press(app.texts.home.a11y.fullScreen);

/** The focus screen's background. `aria-expanded` is whether the controls are shown, even under the menu. */
export const ground = ({ page }: App) =>
  page.locator('role=button').filter({ has: page.locator('role=timer') });

/** Chooses a clock while the controls are hidden, and hides them again. Doesn't wait for animations. */
export async function chooseClock(app: App, englishName: string) {
  const name: string = app.texts.focus.clockStyles[CLOCK_IDS[CLOCKS.indexOf(englishName)]!];
  for (const button of [ground(app), app.button(app.texts.focus.clockStyle), app.button(name)])
    await button.dispatchEvent('click');
  await app.page.getByRole('button', { name, exact: true, pressed: true }).waitFor();
  await ground(app).dispatchEvent('click');
}
