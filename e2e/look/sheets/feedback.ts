import type { App } from '../../support/browser';
import { askedForRating } from '../../support/rating';
import type { Sheet } from '../sheet';

const asked = (act?: (app: App) => Promise<void>): Sheet => ({
  settings: { has_rated: false, app_language: 'en' },
  views: [{ path: '/', caption: 'rating', act: (app) => askedForRating(app).then(() => act?.(app)) }],
});

export const sheets: Sheet[] = [
  asked(),
  asked(({ press }) => press('5 stars')),
  { views: [{ path: '/feedback?rating=4' }, { path: '/feedback' }] },
];
