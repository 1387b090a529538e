import type { ThemeColors } from '@/core/theme';

/** What every ring face is drawn from. */
export interface RingProps {
  /** How much of the ring is drawn, 0 to 1. */
  progress: number;
  /** The side of the face's square box. */
  size: number;
  strokeWidth: number;
  /** A run is going, paused or not. */
  isRunning: boolean;
  /** The clock: groups of digits joined by ":". */
  displayTime: string;
  statusText: string;
  subStatusText?: string;
  /** The label of the subject being studied. */
  subject?: string;
  accent: string;
  colors: ThemeColors;
}

/** The size that the faces' measures are made for. */
const BASE_SIZE = 300;

/** A canvas with a margin around the ring, for what reaches past its outer edge by up to `overhang`. */
export function ringCanvas(size: number, overhang = 0) {
  const pad = Math.max((4 * size) / BASE_SIZE, overhang);
  const svgSize = size + 2 * pad;
  return { pad, svgSize, cx: svgSize / 2, cy: svgSize / 2 };
}

/** The main stroke's centre line, its outer edge touching the face's box. */
export function ringGeometry(size: number, strokeWidth: number) {
  const innerD = size - strokeWidth;
  return { radius: innerD / 2, circumference: Math.PI * innerD, innerD, scale: size / BASE_SIZE };
}

/** The colour moved towards white by a fraction, as `#rrggbb`. */
export function lighten(color: string, fraction: number): string {
  const digits = color.slice(1);
  const hex = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  const channels = [0, 2, 4].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));
  const mixed = channels.map((channel) => Math.round(channel + (255 - channel) * fraction));
  return `#${mixed.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}

/** A status wears the accent during a run. */
export const statusColor = ({ isRunning, accent, colors }: RingProps) =>
  isRunning ? accent : colors.textSecondary;

/** The largest jump of the progress that counts as time passing. */
export const STEP = 0.05;

interface Travel {
  readonly progress: number;
  /** 1 clockwise, -1 back. */
  readonly direction: number;
}

/** Which way time moves the progress; a jump, like a reset, says nothing about that. */
export function travelled(last: Travel, progress: number): Travel {
  const delta = progress - last.progress;
  return { progress, direction: (Math.abs(delta) <= STEP && Math.sign(delta)) || last.direction };
}
