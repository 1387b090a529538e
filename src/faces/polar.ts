/** The point at a distance from a centre, at an angle clockwise from 12 o'clock. */
export function polar(cx: number, cy: number, r: number, degrees: number): { x: number; y: number } {
  'worklet';
  const angle = ((degrees - 90) * Math.PI) / 180;
  return { x: cx + r * Math.cos(angle), y: cy + r * Math.sin(angle) };
}
