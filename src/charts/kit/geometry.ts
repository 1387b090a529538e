export interface Point {
  x: number;
  y: number;
}

const pair = (x: number, y: number) => `${Number(x.toFixed(2))} ${Number(y.toFixed(2))}`;

/** A curve through the points, flatter than a Catmull-Rom spline; empty for fewer than two. */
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
  /** Where 0 lies, from the top. */
  zero: number;
  /** How far above that `max` lies. */
  rise: number;
  max: number;
}

/** The values spread from edge to edge. */
export const plotPoints = (values: readonly number[], { width, zero, rise, max }: Plot): Point[] =>
  values.map((value, index) => ({
    x: (index / Math.max(1, values.length - 1)) * width,
    y: zero - (value / max) * rise,
  }));

/** How much of a goal is done, from 0 to 1; nothing of a goal that isn't one. */
export const shareOf = (value: number, goal: number) => (goal > 0 ? Math.min(1, value / goal) : 0);

/** The first place of the largest value; -1 when none is above 0. */
export function peakIndex(values: readonly number[]): number {
  const max = Math.max(0, ...values);
  return max > 0 ? values.indexOf(max) : -1;
}
