import type { ThemeColors } from '@/core/theme';
import { clockGroups } from '@/utils/format';

/**
 * The props of every clock face. A face's sizes follow from `longEdge` and `shortEdge`, not from the box
 * around it.
 */
export interface ClockFaceProps {
  /** As HH:MM:SS. Without it, the clock shows zero. */
  time?: string;
  accent: string;
  colors: ThemeColors;
  longEdge: number;
  shortEdge: number;
  /** For previews: shows the time without any animation. */
  still?: boolean;
}

export const fullTime = (time?: string) => time || '00:00:00';

/** Returns the groups of digits. The hours are left out while they are zero. */
export const groupsOf = (time?: string) => clockGroups(fullTime(time));

/** Returns hours, minutes and seconds, even if the hours are zero. */
export function allGroupsOf(time?: string) {
  const [hours = '00', minutes = '00', seconds = '00'] = fullTime(time).split(':');
  return [hours, minutes, seconds] as const;
}

export const numberOf = (digits: string) => Number(digits) || 0;

export function fieldsOf(time?: string) {
  const [hours, minutes, seconds] = allGroupsOf(time);
  return { hours: numberOf(hours), minutes: numberOf(minutes), seconds: numberOf(seconds) };
}

/** Returns all digits, in pairs from the left. */
export function pairsOf(time?: string): number[][] {
  const pairs = fullTime(time).replaceAll(':', '').match(/..?/g) ?? [];
  return pairs.map((pair) => [...pair].map(numberOf));
}

/** Where a watch's hands point, in degrees from 12 o'clock. */
export function handAngles(time?: string) {
  const { hours, minutes, seconds } = fieldsOf(time);
  return { hour: 30 * (hours % 12) + minutes / 2, minute: 6 * minutes + seconds / 10, second: 6 * seconds };
}

/** The angle nearest to `from` that points the same way as `to`. */
export const turnedTo = (from: number, to: number) => to + 360 * Math.round((from - to) / 360);

/** The side and the radius of the faces that are one large circle. */
export function roundFace(longEdge: number, shortEdge: number) {
  const side = Math.min(0.92 * shortEdge, 0.6 * longEdge);
  return { side, centre: side / 2, radius: side / 2 - Math.max(2, 0.02 * side) };
}
