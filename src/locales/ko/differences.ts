import type { Differences } from '../faults';

export const differences: Differences = {
  // A counter joins its number.
  'achievements.totals.daySuffix': ['blanks'],
};
