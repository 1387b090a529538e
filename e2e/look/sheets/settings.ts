/*
 * Lists the settings pages and what opens from their rows, then two of them with a goal for each
 * day, another color and a day that starts at 23:55.
 */
import type { Sheet, View } from '../sheet';

/**
 * Adds a scroll to the bottom. The path and presses of the view are kept, but an `act` of its own
 * would be replaced.
 */
const scrolled = (view: View): View => ({
  ...view,
  async act({ page }) {
    await page.waitForTimeout(500);
    // The wheel scrolls whatever is under the pointer, so the pointer first goes to the left edge
    // of the page.
    await page.mouse.move(8, 400);
    await page.mouse.wheel(0, 5000);
  },
});

export const sheets: Sheet[] = [
  {
    device: { simulatedModule: {} },
    views: [
      { path: '/settings' },
      { path: '/settings/study' },
      { path: '/settings/appearance' },
      scrolled({ path: '/settings/appearance', press: ['18'] }),
      { path: '/settings/language' },
      { path: '/settings/regional' },
      { path: '/settings/notifications' },
      { path: '/settings/about' },
      { path: '/settings/study', press: ['settings.study.addSubject'] },
      { path: '/settings/study', press: ['Biology'] },
      { path: '/settings/study', press: ['settings.study.autoStop'] },
      { path: '/settings/regional', press: ['regional.newDayStartsAt'] },
      { path: '/settings/about', press: ['settings.about.resetRow'] },
    ],
  },
  {
    settings: { goal_by_day: '[1,2,2,2,3,3,1]', primary_color: '#12A594', day_start_time: '23:55' },
    views: [{ path: '/settings/study' }, { path: '/settings/language', press: ['العربية'] }],
  },
];
