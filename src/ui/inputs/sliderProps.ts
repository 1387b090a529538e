import type { ViewProps } from 'react-native';
import { actionProps, rangeProps } from '@/platform/control';

interface SliderState {
  label: string;
  value: number;
  min: number;
  max: number;
  /** The value as it is read out. */
  text: string;
  /** Moves the value by a number of steps. `Infinity` moves it to the maximum, `-Infinity` to the minimum. */
  onStep: (steps: number) => void;
}

const KEYS = { ArrowUp: 1, ArrowDown: -1, PageUp: 5, PageDown: -5, Home: -Infinity, End: Infinity };

/** How long a tap on a slider may take: as long as a JavaScript timer can run, so practically any time. */
export const TAP_MS = 2 ** 31 - 1;

/** Makes a control that can be dragged a slider for screen readers and the keyboard. */
export const sliderProps = ({ label, value, min, max, text, onStep }: SliderState): ViewProps => ({
  role: 'slider',
  'aria-label': label,
  'aria-valuetext': text,
  ...rangeProps({ value, min, max }),
  ...actionProps([
    { name: 'increment', key: 'ArrowRight', run: () => onStep(1) },
    { name: 'decrement', key: 'ArrowLeft', run: () => onStep(-1) },
    ...Object.entries(KEYS).map(([key, steps]) => ({ key, run: () => onStep(steps) })),
  ]),
});
