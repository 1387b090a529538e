/*
 * Shows the request for a rating, untouched and after a click on its fifth star, then the feedback
 * page with and without a rating in its address.
 */
import type { App } from '../../support/browser';
import { askedForRating, fifthStar } from '../../support/rating';
import type { Sheet } from '../sheet';

const asked = (act?: (app: App) => Promise<void>): Sheet => ({
  settings: { has_rated: false },
  views: [{ path: '/', caption: 'rating', act: (app) => askedForRating(app).then(() => act?.(app)) }],
});

export const sheets: Sheet[] = [
  asked(),
  asked((app) => fifthStar(app).click()),
  { views: [{ path: '/feedback?rating=4' }, { path: '/feedback' }] },
];
