import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { withAlpha } from '@/core/color';
import { useLoop } from '@/ui';
import { layout } from '../shapes/layout';
import { range } from '../shapes/polar';

/**
 * `amp` and `lambda`, the wavelength, are fractions of the width. `dir` is -1 for a wave that moves to the
 * left, also in a right-to-left layout.
 */
const WAVES = [
  { amp: 0.032, lambda: 0.95, ms: 4200, alpha: 1, dir: -1 },
  { amp: 0.024, lambda: 0.62, ms: 6800, alpha: 0.45, dir: 1 },
];

const SAMPLES_PER_WAVE = 24;

/** Returns the path of the water below a wavy line, in a strip twice as high as the amplitude. */
function wavePath(width: number, amp: number, lambda: number): string {
  const step = lambda / SAMPLES_PER_WAVE;
  const surface = range(0, Math.ceil(width / step) + 1).map((sample) => {
    const phase = (2 * Math.PI * sample) / SAMPLES_PER_WAVE;
    const swell = 0.6 * Math.sin(phase) + 0.28 * Math.sin(2 * phase + 1.1) + 0.12 * Math.sin(3 * phase + 2.4);
    return `${(sample * step).toFixed(2)} ${(amp + amp * swell).toFixed(2)}`;
  });
  return `M${surface.join('L')}V${(2 * amp).toFixed(2)}H0Z`;
}

/** Moves a wave by one wavelength, after which it looks the same, so that the loop has no seam. */
const drift = (distance: number, ms: number) =>
  ({
    animationName: {
      from: { transform: [{ translateX: 0 }] },
      to: { transform: [{ translateX: distance }] },
    },
    animationDuration: ms,
    animationTimingFunction: 'linear',
  }) satisfies CSSAnimationProperties;

/** A liquid's surface, centred on its parent's top edge. The waves move during a run, and freeze after it. */
export function Waves({ width, color, isRunning }: { width: number; color: string; isRunning: boolean }) {
  const loop = useLoop(isRunning);
  return WAVES.map(({ ms, alpha, dir, ...shape }) => {
    const amp = shape.amp * width;
    const lambda = shape.lambda * width;
    const strip = width + 2 * lambda;
    return (
      <Animated.View
        key={ms}
        style={[layout.layer, { top: -amp, start: -lambda, width: strip }, drift(dir * lambda, ms), loop]}
      >
        <Svg aria-hidden width={strip} height={2 * amp}>
          <Path d={wavePath(strip, amp, lambda)} fill={withAlpha(color, alpha)} />
        </Svg>
      </Animated.View>
    );
  });
}
