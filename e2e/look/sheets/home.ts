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
];
