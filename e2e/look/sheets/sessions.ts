/*
 * Lists the views for logging a session, its details and the history.
 */
import type { Sheet } from '../sheet';

export const sheets: Sheet[] = [
  {
    views: [
      { path: '/log-session' },
      { path: '/log-session', press: ['timer.setExactDuration'] },
      { path: '/session-detail?id=1' },
      { path: '/sessions' },
    ],
  },
];
