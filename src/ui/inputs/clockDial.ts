import { clamp } from '@/core/numbers';

export type Hand = 'hours' | 'minutes';

const TAU = 2 * Math.PI;

/** Returns the hour or minute at which a hand points, for a duration in minutes. */
export function handPosition(hand: Hand, minutes: number): number {
  'worklet';
  return hand === 'hours' ? Math.floor(minutes / 60) : minutes % 60;
}

/**
 * Returns the duration after a hand was moved to a position. To stay within the bounds, a new hour may also
 * change the minutes.
 */
export function moveHand(hand: Hand, position: number, minutes: number, min: number, max: number): number {
  'worklet';
  const hour = hand === 'hours' ? clamp(position, 0, Math.floor(max / 60)) : Math.floor(minutes / 60);
  const minute = hand === 'hours' ? minutes % 60 : position;
  return 60 * hour + Math.max(0, min - 60 * hour, Math.min(59, max - 60 * hour, minute));
}

/** Returns the position at which a touch points. The dial has `count` positions, clockwise from the top. */
export function positionAt(x: number, y: number, size: number, count: number): number {
  'worklet';
  const angle = Math.atan2(x - size / 2, size / 2 - y);
  return Math.round(((angle + (angle < 0 ? TAU : 0)) / TAU) * count) % count;
}

/** Returns how far a position is to the right of the dial's centre, and how far below it. */
export function dialPoint(position: number, count: number, radius: number) {
  const angle = (position / count) * TAU;
  return { x: radius * Math.sin(angle), y: -radius * Math.cos(angle) };
}
