import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rtlSign } from '@/core/direction';

/** Returns the padding for both sides, plus the width of a camera's cutout on one of them in landscape. */
export function useSidePadding(padding: number) {
  const { left, right } = useSafeAreaInsets();
  const [start, end] = rtlSign() > 0 ? [left, right] : [right, left];
  return { paddingStart: start + padding, paddingEnd: end + padding };
}
