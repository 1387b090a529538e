import type { ReactNode } from 'react';
import type { PressableProps } from 'react-native';

/** Within a control, lets it take the presses around it. On Android its `hitSlop` does that by itself. */
export const HitSlop = (_: { slop: PressableProps['hitSlop'] }): ReactNode => null;
