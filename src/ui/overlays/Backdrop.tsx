import { StyleSheet } from 'react-native';
import { useTheme } from '@/core/theme';
import { Pressable } from '../Pressable';

/** Dims what lies below, and takes the presses on it. Keyboards and screen readers have the back button. */
export function Backdrop({ onPress }: { onPress?: () => void }) {
  const { colors } = useTheme();
  return (
    <Pressable
      accessible={false}
      aria-hidden
      tabIndex={-1}
      onPress={onPress}
      style={[styles.backdrop, { backgroundColor: colors.overlay }]}
    />
  );
}

const styles = StyleSheet.create({ backdrop: { ...StyleSheet.absoluteFill, cursor: 'auto' } });
