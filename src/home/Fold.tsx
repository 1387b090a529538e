import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';
import { hiddenProps } from '@/platform/control';

const MOVE = {
  transitionProperty: ['maxHeight', 'opacity'],
  transitionDuration: 500,
  transitionTimingFunction: 'ease-in-out',
};
const CLOSED = { opacity: 0, maxHeight: 0, overflow: 'hidden' } as const;

interface FoldProps {
  open: boolean;
  /** The most that the content may need. */
  height: number;
  children: ReactNode;
}

/** Gives its content room and takes it back gently, so that nothing around it jumps. */
export const Fold = ({ open, height, children }: FoldProps) => (
  <Animated.View {...hiddenProps(!open)} style={[MOVE, open ? { maxHeight: height } : CLOSED]}>
    {children}
  </Animated.View>
);
