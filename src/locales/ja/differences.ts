import type { Differences } from '../faults';

export const differences: Differences = {
  // "・" takes no blanks around it.
  'wrapped.podium.favorite': ['blanks'],
  // A counter joins its number.
  'achievements.totals.daySuffix': ['blanks'],
};
