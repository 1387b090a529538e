import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/core/theme';
import { radius, space, stroke, useText } from '@/core/tokens';
import { FitText } from '../FitText';
import { CountUp } from '../motion/CountUp';

export interface TotalTileData {
  /** Has to be different for each tile in a row. */
  label: string;
  value?: number;
  decimals?: number;
  suffix?: string;
}

/** A number that counts up, with its label below. The tiles of a row share its width. */
export function TotalTile({ tile }: { tile: TotalTileData }) {
  const { value = 0, decimals, suffix, label } = tile;
  const { colors } = useTheme();
  const text = useText();
  return (
    <View style={[styles.tile, { backgroundColor: colors.surfaceAlt, borderColor: colors.border }]}>
      <CountUp
        value={value}
        decimals={decimals}
        suffix={suffix}
        style={[text.statSm, { color: colors.text }]}
      />
      <FitText variant="micro" color="textSecondary" minScale={0.75}>
        {label}
      </FitText>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: space.xs,
    paddingVertical: space.lg,
    paddingHorizontal: space.sm,
    borderRadius: radius.md,
    borderWidth: stroke.thin,
  },
});
