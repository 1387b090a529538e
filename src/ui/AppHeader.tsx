/*
 * Draws a full-width bar that reaches up behind the status bar, with one row holding the back
 * arrow or icon, the title and an optional element at the end. It keeps no state: the screen
 * passes in the content and handles the back press.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { dirIcon } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { FitText } from './FitText';
import { type GlyphName, Icon } from './Icon';
import { Touchable } from './Touchable';

/** The bar's height below the status bar. */
export const NAV_HEADER_HEIGHT = 48;

interface AppHeaderProps {
  title: string;
  /** Shown before the title if there is no back arrow. */
  icon?: GlyphName;
  /**
   * Its presence alone decides whether the arrow is shown, and the arrow then takes the place of
   * `icon`.
   */
  onBack?: () => void;
  right?: ReactNode;
}

/** The top bar of most screens. */
export function AppHeader({ title, icon, onBack, right }: AppHeaderProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Added to the height and again as top padding: an inset of 24 gives 48 + 24 = 72, of which 48
  // stay for the row and the bottom border.
  const { top } = useSafeAreaInsets();
  // Goes on the row, not the bar, so that background and divider still reach both edges.
  const { paddingHorizontal } = useContentPadding();
  return (
    <View
      role="banner"
      style={[
        styles.bar,
        {
          height: NAV_HEADER_HEIGHT + top,
          paddingTop: top,
          backgroundColor: colors.background,
          borderBottomColor: colors.divider,
        },
      ]}
    >
      <View style={[styles.row, { paddingHorizontal }]}>
        {onBack ? (
          <Touchable
            purpose="back"
            onPress={onBack}
            hitSlop={12}
            aria-label={t('misc.goBack')}
            style={styles.back}
          >
            <Icon name={dirIcon('arrow-left')} size={22} />
          </Touchable>
        ) : (
          icon && <Icon name={icon} size={22} color="primary" />
        )}
        {/* The key changes when a screen adds `right` later, so that the title is fitted again. */}
        <FitText
          key={right ? 'beside' : 'alone'}
          variant="navTitle"
          role="heading"
          minScale={0.7}
          style={styles.title}
        >
          {title}
        </FitText>
        {right}
      </View>
    </View>
  );
}

/**
 * The title's `flex: 1` takes the width left over, which pushes `right` to the far end.
 */
const styles = StyleSheet.create({
  bar: { borderBottomWidth: stroke.hairline },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
  },
  back: { borderRadius: radius.pill },
  title: { flex: 1 },
});
