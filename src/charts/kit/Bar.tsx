import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useTheme } from '@/core/theme';
import { radius } from '@/core/tokens';
import { type Glide, useGlide } from './motion';

interface BarProps extends Glide {
  /** From 0 to 1. */
  share: number;
  height: number;
  fill: StyleProp<ViewStyle>;
}

/** A track that fills the rest of its row, with a bar that grows inside it. */
export function Bar({ share, height, fill, ...glide }: BarProps) {
  const { colors } = useTheme();
  const shown = useGlide(share, glide);
  const grown = useAnimatedStyle(() => ({
    width: `${shown.get() * 100}%`,
    opacity: shown.get() > 0 ? 1 : 0,
  }));
  return (
    <View style={[styles.track, { height, backgroundColor: colors.surfaceAlt }]}>
      <Animated.View style={[styles.bar, fill, grown]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flex: 1, flexDirection: 'row', borderRadius: radius.pill, overflow: 'hidden' },
  bar: { borderRadius: radius.pill },
});
