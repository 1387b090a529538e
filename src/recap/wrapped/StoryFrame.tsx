/*
 * Lays out what surrounds a story page: progress segments at the top, then the logo and close
 * button, the page itself and a footer. The frame is drawn over the tap zones of the player, so
 * its containers let touches through and just their controls catch them. `ProgressSegment` is the
 * animated piece that callers pass in as `segments`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/i18n';
import { PHONE_MAX } from '@/core/metrics';
import { radius } from '@/core/tokens';
import { AppLogo, goBack, Icon, LOGO_OPTICAL_LIFT, Touchable } from '@/ui';
import { WHITE, white } from '../share/themes';
import { SlideText } from './kit';

/**
 * Exported because the tap zones of `StoryPlayer` end where the footer begins. A second value
 * there could let them reach under the footer or stop short of it.
 */
export const FOOTER_HEIGHT = 90;
/**
 * Also used in the style that lifts the logo, so that the shift follows its size.
 */
const LOGO = 16;

interface StoryFrameProps {
  /** One segment for each page. Without this, a single empty one is shown. */
  segments?: ReactNode;
  /**
   * The footer keeps its height when this is missing, so the page above has the same room either
   * way.
   */
  footer?: ReactNode;
  /**
   * Sits between header and footer and should take up the free height with `flex: 1`, which keeps
   * the footer at the bottom. It must also let touches through itself if the zones behind it are
   * to work.
   */
  children: ReactNode;
}

/** The progress bar, header and footer around every page. Touches beside their controls pass through. */
export function StoryFrame({ segments, footer, children }: StoryFrameProps) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  // The top padding clears the safe area by 8 but is never less than 40: an inset of 20 gives 40,
  // and one of 47 gives 55.
  return (
    <View
      pointerEvents="box-none"
      style={[styles.column, { paddingTop: Math.max(40, top + 8), paddingBottom: bottom }]}
    >
      <View pointerEvents="none" style={styles.segments}>
        {segments ?? <View style={styles.segment} />}
      </View>
      <View pointerEvents="box-none" style={styles.header}>
        <View pointerEvents="none" style={styles.brand}>
          <AppLogo size={LOGO} color={WHITE} style={styles.logo} />
          <SlideText size={14} spacing={0.3}>
            Marlevo
          </SlideText>
        </View>
        <Touchable aria-label={t('misc.close')} hitSlop={10} onPress={goBack} style={styles.close}>
          <Icon name="close" size={26} color={WHITE} />
        </Touchable>
      </View>
      {children}
      <View pointerEvents="box-none" style={styles.footer}>
        {footer}
      </View>
    </View>
  );
}

interface ProgressSegmentProps {
  i: number;
  /**
   * How far the active page has played, from 0 to 1. As shared values, this and `activeIndex` move
   * the bar without rendering React again for every frame.
   */
  progress: SharedValue<number>;
  activeIndex: SharedValue<number>;
}

export function ProgressSegment({ i, progress, activeIndex }: ProgressSegmentProps) {
  // With page 2 active at 0.4, segments 0 and 1 are full, segment 2 is at 40% and the later ones
  // are empty. Everything follows from the two values, so going back empties the segments without
  // any reset.
  const fill = useAnimatedStyle(() => {
    const active = activeIndex.get();
    return { width: `${100 * (i < active ? 1 : i === active ? progress.get() : 0)}%` };
  });
  return (
    <View style={styles.segment}>
      <Animated.View style={[styles.fill, fill]} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: PHONE_MAX },
  segments: { flexDirection: 'row', gap: 5, paddingHorizontal: 16 },
  segment: { flex: 1, height: 3, borderRadius: 2, overflow: 'hidden', backgroundColor: white(0.28) },
  fill: { height: 3, backgroundColor: WHITE },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 12,
    paddingHorizontal: 16,
  },
  brand: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  logo: { transform: [{ translateY: -LOGO * LOGO_OPTICAL_LIFT }] },
  close: { borderRadius: radius.pill },
  footer: { height: FOOTER_HEIGHT, justifyContent: 'center', paddingHorizontal: 24 },
});
