import { focus } from '@/locales/en/focus';
import { home } from '@/locales/en/home';
import type { App } from './browser';

export const LANDSCAPE = { width: 915, height: 412 };

/** The English names, in the pickers' order. */
export const RINGS: string[] = Object.values(home.ringStyles);
export const CLOCKS: string[] = Object.values(focus.clockStyles);

/** Whether the carousel's arrows are shown or not. */
export const nextRing = (app: App) => app.button('Next ring style').dispatchEvent('click');

export const openFocus = (app: App) => app.press('Open full-screen clock');

/** The focus screen's ground, which says whether the controls are shown. */
export const ground = ({ page }: App) => page.getByRole('button').filter({ has: page.getByRole('timer') });

/** From the focus screen without its controls, and back to that. It waits for nothing to stand still. */
export async function chooseClock(app: App, name: string) {
  for (const button of [ground(app), app.button('Clock style'), app.button(name)])
    await button.dispatchEvent('click');
  await app.page.getByRole('button', { name, exact: true, pressed: true }).waitFor();
  await ground(app).dispatchEvent('click');
}
