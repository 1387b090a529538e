import type { SharedValue } from 'react-native-reanimated';
import type { ThemeColors } from '@/core/theme';
import { accentInk } from '../shapes/colors';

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

/** For what a face draws around its clock: a component of its own, which a tick doesn't re-render. */
export interface DrawingProps extends Pick<RingProps, 'size' | 'strokeWidth' | 'accent'> {
  shown: SharedValue<number>;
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

/** A status wears the accent during a run. */
export const statusColor = ({ isRunning, accent, colors }: RingProps) =>
  isRunning ? accentInk(accent, colors) : colors.textSecondary;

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
