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
    device: { size: { width: 915, height: 412 } },
    views: [{ path: '/' }, { path: '/sessions' }, { path: '/', press: ['home.cta.start'] }],
  },
];
