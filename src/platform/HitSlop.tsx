import type { ReactNode } from 'react';
import type { PressableProps } from 'react-native';

/** In a browser, lets its parent control take presses around the edges. On Android `hitSlop` does that. */
export const HitSlop = (_: { slop: PressableProps['hitSlop'] }): ReactNode => null;
