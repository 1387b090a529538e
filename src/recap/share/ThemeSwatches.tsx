import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { layout, radius, space, stroke } from '@/core/tokens';
import { useWindowSize } from '@/platform/windowSize';
import { ChipScroller, Touchable } from '@/ui';
import { baseGradient, type ShareTheme } from './themes';

const SIDE = 48;

interface ThemeSwatchesProps {
  themes: readonly ShareTheme[];
  shown: ShareTheme;
  onPick: (id: string) => void;
}

export function ThemeSwatches({ themes, shown, onPick }: ThemeSwatchesProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The window's edge cuts a swatch in half, which tells that there are more.
  const room = useWindowSize().width - layout.gutter - SIDE / 2;
  const whole = Math.round(room / (SIDE + space.sm));
  return (
    <ChipScroller shown={themes.indexOf(shown)} gap={room / whole - SIDE} style={styles.scroller}>
      {themes.map((theme, index) => (
        <Touchable
          key={theme.id}
          aria-label={t('wrapped.share.colorOption', { index: index + 1 })}
          aria-selected={theme === shown}
          haptic="selection"
          onPress={() => onPick(theme.id)}
          style={[
            styles.round,
            styles.ring,
            { borderColor: theme === shown ? colors.accent : 'transparent' },
          ]}
        >
          <LinearGradient
            {...baseGradient(theme)}
            style={[styles.round, styles.disc, { borderColor: colors.border }]}
          >
            <View style={[styles.round, styles.dot, { backgroundColor: theme.accent }]} />
          </LinearGradient>
        </Touchable>
      ))}
    </ChipScroller>
  );
}

const styles = StyleSheet.create({
  scroller: { maxWidth: '100%' },
  round: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill },
  ring: { width: SIDE, height: SIDE, borderWidth: stroke.thick },
  disc: { width: 38, height: 38, borderWidth: stroke.thin },
  dot: { width: 14, height: 14 },
});
