/*
 * Shows a scrolling row of round buttons, one for each share theme, with a ring around the theme
 * in use. It keeps no state: a press goes out through `onPick` as the theme's id, and the ring
 * moves once the parent passes a new `shown`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, stroke } from '@/core/tokens';
import { ChipScroller, Touchable } from '@/ui';
import { baseGradient, type ShareTheme } from './themes';

interface ThemeSwatchesProps {
  themes: readonly ShareTheme[];
  /**
   * Must be one of the objects in `themes`, not a copy. Both the scroller's index and the ring
   * compare by identity, so an equal copy would give the index -1 and leave every swatch
   * unselected.
   */
  shown: ShareTheme;
  onPick: (id: string) => void;
}

export function ThemeSwatches({ themes, shown, onPick }: ThemeSwatchesProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <ChipScroller shown={themes.indexOf(shown)} style={styles.scroller}>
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

/**
 * The ring keeps its border when unselected, merely transparent, so choosing a theme changes no
 * sizes.
 */
const styles = StyleSheet.create({
  scroller: { maxWidth: '100%' },
  round: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill },
  ring: { width: 48, height: 48, borderWidth: stroke.thick },
  disc: { width: 38, height: 38, borderWidth: stroke.thin },
  dot: { width: 14, height: 14 },
});
