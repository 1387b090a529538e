export interface Point {
  x: number;
  y: number;
}

const pair = (x: number, y: number) => `${Number(x.toFixed(2))} ${Number(y.toFixed(2))}`;

/**
 * Returns the SVG path of a curve through the points, which is flatter than a Catmull-Rom spline. Empty for
 * fewer than two points.
 */
export function smoothLinePath(points: readonly Point[]): string {
  const [first] = points;
  if (!first || points.length < 2) return '';
  const segments = points.slice(1).map((to, index) => {
    const from = points[index]!;
    const before = points[index - 1] ?? from;
    const after = points[index + 2] ?? to;
    const c1 = pair(from.x + (to.x - before.x) / 10, from.y + (to.y - before.y) / 10);
    const c2 = pair(to.x - (after.x - from.x) / 10, to.y - (after.y - from.y) / 10);
    return `C ${c1} ${c2} ${pair(to.x, to.y)}`;
  });
  return `M ${pair(first.x, first.y)} ${segments.join(' ')}`;
}

export const straightLinePath = (points: readonly Point[]) =>
  points.map(({ x, y }, index) => `${index === 0 ? 'M' : 'L'} ${pair(x, y)}`).join(' ');

interface Plot {
  width: number;
  /** The distance of the value 0 from the top. */
  zero: number;
  /** How far the value `max` is above the value 0. */
  rise: number;
  max: number;
}

/** Returns a point for each value, spread over the whole width. */
export const plotPoints = (values: readonly number[], { width, zero, rise, max }: Plot): Point[] =>
  values.map((value, index) => ({
    x: (index / Math.max(1, values.length - 1)) * width,
    y: zero - (value / max) * rise,
  }));

/** Returns how much of a goal is reached, from 0 to 1. Always 0 without a goal. */
export const shareOf = (value: number, goal: number) => (goal > 0 ? Math.min(1, value / goal) : 0);

/** Returns the index of the largest value, and the first of equal ones. -1 if none is above 0. */
export function peakIndex(values: readonly number[]): number {
  const max = Math.max(0, ...values);
  return max > 0 ? values.indexOf(max) : -1;
}
