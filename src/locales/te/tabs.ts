/**
 * Names the five main tabs in Telugu, from home to settings.
 */
export const tabs = {
  home: 'హోమ్',
  stats: 'గణాంకాలు',
  friends: 'స్నేహితులు',
  achievements: 'విజయాలు',
  settings: 'సెట్టింగ్\u200cలు',
} as const;
