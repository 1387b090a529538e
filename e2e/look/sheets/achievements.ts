/*
 * Lists the views of the achievements screen: as it opens, after each of three presses, and with a
 * medal or a collection opened by clicking a button found by its label.
 */
import type { Sheet } from '../sheet';

const path = '/achievements';

export const sheets: Sheet[] = [
  {
    views: [
      { path },
      { path, press: ['achievements.screen.totalsAndNextUp'] },
      { path, press: ['achievements.levelCard.aboutLevels'] },
      { path, press: ['achievements.levelCard.xpHistory'] },
      {
        path,
        caption: 'a medal',
        // `nth` counts from zero, so this clicks the third button whose name starts with a digit.
        act: ({ page }) => page.getByRole('button', { name: /^\d/ }).nth(2).click(),
      },
      {
        path,
        caption: 'a collection',
        act: ({ page }) => page.getByRole('button', { name: /39/ }).last().click(),
      },
    ],
  },
];
