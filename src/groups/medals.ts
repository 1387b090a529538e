export const GOLD = '#E0A31E';

/** The colours of a board's first three places. */
export const MEDAL_COLORS = [GOLD, '#A7A9AC', '#C77B43'];

export const STREAK_COLOR = '#F59E0B';
