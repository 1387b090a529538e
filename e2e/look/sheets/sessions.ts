import type { Sheet } from '../sheet';

export const sheets: Sheet[] = [
  { views: [{ path: '/log-session' }, { path: '/session-detail?id=1' }, { path: '/sessions' }] },
];
