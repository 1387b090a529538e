import { StyleSheet } from 'react-native';
import { useTheme } from '@/core/theme';
import { Pressable } from '../Pressable';

interface BackdropProps {
  onPress?: () => void;
  /** Without a label, screen readers skip the backdrop and use the back button, and keyboards use Escape. */
  label?: string;
}

/** Dims everything behind a dialog, sheet or menu, and catches presses there. */
export function Backdrop({ onPress, label }: BackdropProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      accessible={Boolean(label)}
      aria-hidden={!label}
      aria-label={label}
      role={label ? 'button' : undefined}
      tabIndex={-1}
      onPress={onPress}
      style={[styles.backdrop, { backgroundColor: colors.overlay }]}
    />
  );
}

const styles = StyleSheet.create({ backdrop: { ...StyleSheet.absoluteFill, cursor: 'auto' } });
