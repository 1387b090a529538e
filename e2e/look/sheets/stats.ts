import type { App } from '../../support/browser';
import type { Sheet, View } from '../sheet';

const TABS = ['daily', 'weekly', 'monthly', 'advanced'];

const scrollBy =
  (pixels: number) =>
  async ({ page }: App) => {
    // Doesn't use the wheel, which would scroll the row of periods if that is under the pointer.
    const belowTheFold = page.getByRole('main').getByRole('heading').nth(4);
    await belowTheFold.evaluate((node, top) => {
      let page: Element = node;
      while (getComputedStyle(page).overflowY !== 'auto') page = page.parentElement!;
      page.scrollTop = top;
    }, pixels);
  };

/** Views of a tab from its top to its bottom. */
const pagesOf = (tab: string): View[] =>
  [0, 1, 2].map((page) => ({ path: `/stats?tab=${tab}`, act: scrollBy(page * 720), caption: tab }));

export const sheets: Sheet[] = [
  {
    device: { simulatedModule: {} },
    views: [
      ...TABS.flatMap(pagesOf),
      { path: '/stats?tab=monthly&calendar=rings', act: scrollBy(3000) },
      { path: '/stats?tab=monthly', press: ['stats.monthly.changeMonth'] },
    ],
  },
  { device: { size: { width: 915, height: 412 } }, views: [{ path: '/activity-calendar?metric=time' }] },
];
