/*
 * Shows the home page and the pages for its timer, goals and subjects, upright and in a wide
 * window. The second sheet follows a pomodoro from its start through the break to its end, so its
 * last three views depend on their order.
 */
import type { Sheet } from '../sheet';

export const sheets: Sheet[] = [
  {
    views: [
      { path: '/' },
      { path: '/', press: ['home.menu.setDailyGoal'] },
      { path: '/set-timer' },
      { path: '/daily-goals' },
      { path: '/rearrange-subjects' },
      { path: '/', press: ['home.cta.start'] },
    ],
  },
  {
    // Installed before a view opens a page, so that later views can jump ahead in the running
    // timer.
    prepare: (app) => app.page.clock.install(),
    views: [
      { path: '/', press: ['home.moreOptions'] },
      { path: '/', press: ['home.a11y.setTimer'] },
      { path: '/set-timer?tab=pomodoro' },
      { caption: 'a pomodoro', press: ['timer.pomodoro.usePomodoro', 'home.cta.start'] },
      { caption: 'its break', act: (app) => app.page.clock.fastForward('25:30') },
      {
        caption: 'its end',
        press: ['home.pomodoro.skip'],
        async act(app) {
          await app.page.clock.fastForward('12:00');
          await app.press(app.texts.home.cta.stop);
        },
      },
    ],
  },
  {
    device: { size: { width: 915, height: 412 } },
    views: [{ path: '/' }, { path: '/sessions' }, { path: '/', press: ['home.cta.start'] }],
  },
];
