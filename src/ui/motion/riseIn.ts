import { cubicBezier } from 'react-native-reanimated';

export const EASE_OUT_CUBIC = cubicBezier(1 / 3, 1, 2 / 3, 1);

/** Returns the style of an `Animated.View` that fades in and moves up when it mounts. Times are in ms. */
export const riseIn = (rise: number, duration: number, delay = 0) =>
  ({
    animationName: {
      from: { opacity: 0, transform: [{ translateY: rise }] },
      to: { opacity: 1, transform: [{ translateY: 0 }] },
    },
    animationDuration: duration,
    animationDelay: delay,
    animationTimingFunction: EASE_OUT_CUBIC,
    animationFillMode: 'backwards',
  }) as const;
