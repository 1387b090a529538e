import type { SharedValue } from 'react-native-reanimated';
import type { ThemeColors } from '@/core/theme';
import { accentInk } from '../shapes/colors';

/** The props of every ring face. */
export interface RingProps {
  /** How much of the ring is drawn, 0 to 1. */
  progress: number;
  /** The side of the face's square box. */
  size: number;
  strokeWidth: number;
  /** Whether there is a run, paused or not. */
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

/** The props of the drawing around a clock. It is a component of its own, so that no tick re-renders it. */
export interface DrawingProps extends Pick<RingProps, 'size' | 'strokeWidth' | 'accent'> {
  shown: SharedValue<number>;
}

/** The size for which the faces are designed. At other sizes, their measures are scaled. */
const BASE_SIZE = 300;

/** Returns a canvas with a margin around the ring, for parts that reach `overhang` beyond its outer edge. */
export function ringCanvas(size: number, overhang = 0) {
  const pad = Math.max((4 * size) / BASE_SIZE, overhang);
  const svgSize = size + 2 * pad;
  return { pad, svgSize, cx: svgSize / 2, cy: svgSize / 2 };
}

/** Returns the measures of the main stroke's centre line. The stroke's outer edge touches the face's box. */
export function ringGeometry(size: number, strokeWidth: number) {
  const innerD = size - strokeWidth;
  return { radius: innerD / 2, circumference: Math.PI * innerD, innerD, scale: size / BASE_SIZE };
}

/** Returns the status text's colour. During a run it is the accent, adjusted if that would be unreadable. */
export const statusColor = ({ isRunning, accent, colors }: RingProps) =>
  isRunning ? accentInk(accent, colors) : colors.textSecondary;

/** The largest jump of the progress that counts as time passing. */
export const STEP = 0.05;

interface Travel {
  readonly progress: number;
  /** 1 clockwise, -1 back. */
  readonly direction: number;
}

/** Returns the progress, and which way time moves it. A jump, like a reset, keeps the last direction. */
export function travelled(last: Travel, progress: number): Travel {
  const delta = progress - last.progress;
  return { progress, direction: (Math.abs(delta) <= STEP && Math.sign(delta)) || last.direction };
}
