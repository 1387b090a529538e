import type { CSSAnimationKeyframes } from 'react-native-reanimated';

/** The figure's frame, in the units of the drawing. */
export const WIDTH = 56;
export const HEIGHT = 52;

const up = (units: number) => ({ translateY: `${(-100 * units) / HEIGHT}%` as const });
const pose = (side: number, degrees: number) => ({
  transform: [{ translateX: `${(100 * side) / WIDTH}%` as const }, { rotate: `${degrees}deg` }],
});

const loop = (animationDuration: number, animationName: CSSAnimationKeyframes) => ({
  animationName,
  animationDuration,
});
const steady = { animationTimingFunction: 'linear' } as const;
const toAndFro = { animationDirection: 'alternate', animationTimingFunction: 'ease-in-out' } as const;

const stretch = (scaleX: number, scaleY: number) => ({ transform: [{ scaleX }, { scaleY }] });

/** A mark that pops up, stays a while and disappears. The four moments are percentages of the loop. */
function popUp(duration: number, start: number, full: number, end: number, gone: number) {
  const hidden = { opacity: 0, transform: [{ scale: 0.3 }] };
  return {
    ...loop(duration, {
      '0%': hidden,
      [`${start}%`]: hidden,
      [`${full}%`]: { opacity: 1, transform: [{ scale: 1.1 }] },
      [`${end}%`]: { opacity: 1, transform: [{ scale: 1 }] },
      [`${gone}%`]: hidden,
      '100%': hidden,
    }),
    ...steady,
  };
}

/** The figure's endless animations. The device plays them without running any script. */
export const LOOPS = {
  breath: { ...loop(2600, { from: { transform: [up(-0.6)] }, to: { transform: [up(0.6)] } }), ...toAndFro },
  /** The head follows the lines. */
  read: { ...loop(2600, { from: pose(-1.2, -0.5), to: pose(1.2, 4.5) }), ...toAndFro },
  /** The head turns to one side, then to the other, and tilts in wonder. */
  lookAround: {
    ...loop(4200, {
      '0%': pose(0, 0),
      '8%': pose(0, 0),
      '14%': pose(-1.6, -2),
      '28%': pose(-1.6, -2),
      '34%': pose(0, 0),
      '45%': pose(0, 0),
      '51%': pose(1.6, 2),
      '65%': pose(1.6, 2),
      '71%': pose(0, 0),
      '74%': pose(0, 0),
      '80%': pose(0, 7),
      '90%': pose(0, 7),
      '96%': pose(0, 0),
      '100%': pose(0, 0),
    }),
    ...steady,
  },
  blink: {
    ...loop(2400, {
      '0%': stretch(1, 1),
      '91.7%': stretch(1, 1),
      '95%': stretch(1, 0.1),
      '100%': stretch(1, 1),
    }),
    ...steady,
  },
  // The page swings over the spine, lifting a little on the way, and is gone until the next turn.
  pageTurn: {
    ...loop(2400, {
      '0%': { opacity: 0, ...stretch(1, 1) },
      '72%': {
        opacity: 0,
        ...stretch(1, 1),
        animationTimingFunction: 'ease-in',
      },
      '73%': { opacity: 1 },
      '83%': { ...stretch(0, 1.12), animationTimingFunction: 'ease-out' },
      '93%': { opacity: 1 },
      '94%': { opacity: 0, ...stretch(-1, 1) },
      '100%': { opacity: 0, ...stretch(-1, 1) },
    }),
    ...steady,
  },
  steam: {
    ...loop(2000, {
      '0%': { opacity: 0.4, transform: [up(-0.5), { scaleX: 0.8 }, { scaleY: 0.94 }] },
      '50%': { opacity: 0.72 },
      '100%': { opacity: 0.4, transform: [up(3), { scaleX: 1.2 }, { scaleY: 1.08 }] },
    }),
    ...toAndFro,
  },
  sparkle: popUp(3600, 0, 6, 32, 42),
  exclamation: popUp(3600, 50, 56, 82, 92),
  question: popUp(4200, 70, 76, 92, 98),
};

/** The style of a layer that belongs to one mood, reading or resting. It fades in and out with that mood. */
export const moodLayer = (current: boolean) =>
  ({
    opacity: current ? 1 : 0,
    transitionProperty: 'opacity',
    transitionDuration: 450,
    transitionTimingFunction: 'ease-in-out',
  }) as const;
