import type { Differences } from '../faults';

export const differences: Differences = {
  // One blank on each side of the dot, as everywhere else.
  'wrapped.podium.favorite': ['blanks'],
  // The unit follows its number without a blank.
  'achievements.totals.daySuffix': ['blanks'],
};
