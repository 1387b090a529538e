import { clamp } from '@/core/numbers';

export type Hand = 'hours' | 'minutes';

const TAU = 2 * Math.PI;

/** Where a hand stands for a duration in minutes. */
export function handPosition(hand: Hand, minutes: number): number {
  'worklet';
  return hand === 'hours' ? Math.floor(minutes / 60) : minutes % 60;
}

/** The duration with a hand moved; the other hand gives way where the bounds ask for it. */
export function moveHand(hand: Hand, position: number, minutes: number, min: number, max: number): number {
  'worklet';
  const hour = hand === 'hours' ? clamp(position, 0, Math.floor(max / 60)) : Math.floor(minutes / 60);
  const minute = hand === 'hours' ? minutes % 60 : position;
  return 60 * hour + Math.max(0, min - 60 * hour, Math.min(59, max - 60 * hour, minute));
}

/** The position that a touch points at, of so many around the dial, clockwise from the top. */
export function positionAt(x: number, y: number, size: number, count: number): number {
  'worklet';
  const angle = Math.atan2(x - size / 2, size / 2 - y);
  return Math.round(((angle + (angle < 0 ? TAU : 0)) / TAU) * count) % count;
}

/** How far a position lies from the centre, across and down. */
export function dialPoint(position: number, count: number, radius: number) {
  const angle = (position / count) * TAU;
  return { x: radius * Math.sin(angle), y: -radius * Math.cos(angle) };
}
