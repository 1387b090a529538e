import type { ReactNode } from 'react';
import type { PressableProps } from 'react-native';

/** Put inside a control, lets it take presses around its edges, too. On Android `hitSlop` does that. */
export const HitSlop = (_: { slop: PressableProps['hitSlop'] }): ReactNode => null;
