export const STARS = [1, 2, 3, 4, 5] as const;
/** The rating that leads to the store; every lower one leads to the feedback screen. */
export const STORE_RATING = 5;
export const RATING_GOLD = '#EAB308';

export function ratingEmoji(stars: number): string {
  if (stars <= 0) return '🥺';
  if (stars === 1) return '😢';
  if (stars <= 3) return '😔';
  return stars === 4 ? '\u263A\uFE0F' : '🥳';
}
