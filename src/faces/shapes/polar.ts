/** The point at a distance from a centre, at an angle clockwise from 12 o'clock. */
export function polar(cx: number, cy: number, r: number, degrees: number): { x: number; y: number } {
  const angle = ((degrees - 90) * Math.PI) / 180;
  return { x: cx + r * Math.cos(angle), y: cy + r * Math.sin(angle) };
}

/** The path of a line along a radius, between two distances from the centre of a square canvas. */
export function spoke(centre: number, degrees: number, from: number, to: number): string {
  const [start, end] = [from, to].map((distance) => {
    const { x, y } = polar(centre, centre, distance, degrees);
    return `${x.toFixed(2)} ${y.toFixed(2)}`;
  });
  return `M${start}L${end}`;
}

/** The whole numbers from `start` up to, but without, `end`. */
export const range = (start: number, end: number) =>
  Array.from({ length: Math.max(0, end - start) }, (_, index) => start + index);
