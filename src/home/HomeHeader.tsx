/*
 * Lays the logo, the name, the streak and the menu button over the top of the home tab. The bar is
 * positioned absolutely and takes no room in the layout, so the page below must pad itself by
 * enough to clear it. The pill and the button share the header's control height, and a run changes
 * the button's colours but not its size.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { withAlpha } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { useRunColors } from '@/subjects/useRunColors';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { AppLogo, Icon, LOGO_OPTICAL_LIFT, Text, Touchable, useLoop } from '@/ui';
import { useHomeMetrics } from './useHomeMetrics';

export function HomeHeader({ onMore }: { onMore: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { headerTop, headerControl, gutter, titleSize } = useHomeMetrics();
  // The logo takes the `run` colour at all times. The button takes the `subject` colour only
  // during a run and the theme's colours otherwise.
  const accent = useRunColors();
  const isRunning = useStudyTimer((state) => state.isRunning);
  // A title size of 28 gives a logo of 29. The logo is then lifted by a share of its own size,
  // through a transform, so the title beside it doesn't move.
  const logoSize = Math.round(titleSize * 1.05);
  return (
    <View style={[styles.header, { top: headerTop, height: headerControl, paddingHorizontal: gutter }]}>
      <View style={styles.brand}>
        <AppLogo
          size={logoSize}
          color={accent.run}
          style={{ transform: [{ translateY: -Math.round(logoSize * LOGO_OPTICAL_LIFT) }] }}
        />
        <Text
          role="heading"
          variant="screenTitle"
          numberOfLines={1}
          style={[styles.title, { fontSize: titleSize, lineHeight: Math.round(titleSize * 1.25) }]}
        >
          Marlevo
        </Text>
      </View>
      <StreakPill />
      <Touchable
        aria-label={t('home.moreOptions')}
        hitSlop={6}
        onPress={onMore}
        style={[
          styles.more,
          { width: headerControl, height: headerControl },
          isRunning
            ? {
                borderColor: withAlpha(accent.subject, 1 / 3),
                backgroundColor: withAlpha(accent.subject, 20 / 255),
              }
            : { borderColor: colors.border, backgroundColor: colors.card },
        ]}
      >
        <Icon
          name="dots-vertical"
          size={Math.round(headerControl * 0.58)}
          color={isRunning ? accent.subject : 'text'}
        />
      </Touchable>
    </View>
  );
}

/**
 * Font scaling is off for both texts, because the pill's height is fixed and larger text wouldn't
 * fit in it. The number and its label sit in one accessible view, so they are read as a unit. No
 * condition hides the pill, so a streak of 0 shows too.
 */
function StreakPill() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { headerControl } = useHomeMetrics();
  const streak = useStudyTimer((state) => state.streak);
  return (
    <Animated.View
      entering={FadeIn.duration(250)}
      exiting={FadeOut.duration(200)}
      style={[
        styles.pill,
        { height: headerControl, backgroundColor: colors.card, borderColor: colors.border },
      ]}
    >
      <Animated.View style={[PULSE, useLoop()]}>
        <Icon name="fire" size={16} color="warning" />
      </Animated.View>
      <View accessible style={styles.streak}>
        <Text variant="metaStrong" allowFontScaling={false} style={styles.count}>
          {streak}
        </Text>
        <Text variant="tab" color="textSecondary" allowFontScaling={false}>
          {t('home.streakDays', { count: streak })}
        </Text>
      </View>
    </Animated.View>
  );
}

/**
 * One beat lasts a second: up to 1.2 and back. The first and last keyframes are equal, so a repeat
 * shows no jump. A keyframe's timing function holds until the next keyframe. The style from
 * useLoop is merged over this one in the pill.
 */
const PULSE = {
  animationName: {
    '0%': { transform: [{ scale: 1 }], opacity: 0.8, animationTimingFunction: 'ease-out' },
    '50%': { transform: [{ scale: 1.2 }], opacity: 1, animationTimingFunction: 'ease-in' },
    '100%': { transform: [{ scale: 1 }], opacity: 0.8 },
  },
  animationDuration: 1000,
} as const;

/**
 * `start` and `end` follow the reading direction, unlike left and right. `brand` takes the free
 * width, which pushes the pill and the button to the end, and `title` may shrink, so that a narrow
 * window cuts the name and not the controls.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    start: 0,
    end: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
  },
  brand: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flexShrink: 1 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs + 2,
    paddingHorizontal: space.md,
    borderRadius: radius.pill,
    borderWidth: stroke.thin,
  },
  streak: { alignItems: 'center' },
  count: { lineHeight: 15 },
  more: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    borderWidth: stroke.thin,
  },
});
