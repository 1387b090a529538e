import type { Sheet } from '../sheet';

export const sheets: Sheet[] = [
  {
    views: [
      { path: '/settings' },
      { path: '/settings/about' },
      { path: '/settings/about', press: ['settings.about.resetRow'] },
    ],
  },
];
