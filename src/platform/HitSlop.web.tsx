/*
 * Widens the parent's press area with an invisible child that reaches past its edges.
 */
import type { HitSlop as AndroidHitSlop } from './HitSlop';

export const HitSlop: typeof AndroidHitSlop = ({ slop }) => {
  if (!slop) return null;
  const sides = typeof slop === 'number' ? [slop] : [slop.top, slop.right, slop.bottom, slop.left];
  // A slop of 8 gives `-8px` on all sides; a missing side counts as 0.
  const inset = sides.map((side) => `${-(side ?? 0)}px`).join(' ');
  return <span style={{ position: 'absolute', inset, zIndex: -1 }} />;
};
