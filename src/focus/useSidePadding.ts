import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rtlSign } from '@/core/direction';

/** A padding at both sides, beyond a camera's cut-out, which in landscape lies at one of them. */
export function useSidePadding(padding: number) {
  const { left, right } = useSafeAreaInsets();
  const [start, end] = rtlSign() > 0 ? [left, right] : [right, left];
  return { paddingStart: start + padding, paddingEnd: end + padding };
}
