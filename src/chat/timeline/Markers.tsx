import { type Ref, useImperativeHandle, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { Text } from '@/ui';
import { formatDayLabel } from '@/utils/format';
import type { DayKey } from '@/utils/rows';
import { LoadFailed, Loading } from '../screen/Notices';
import { useView, type Visit } from '../screen/visit';

const DAY_LABEL_HIDE_MS = 1200;

export function DayPill({ day }: { day: DayKey }) {
  const { colors } = useTheme();
  return (
    <View style={styles.day}>
      <Text
        variant="metaStrong"
        color="textSecondary"
        style={[styles.pill, { backgroundColor: colors.surfaceAlt }]}
      >
        {/* Messages are grouped by calendar day, not by study day. */}
        {formatDayLabel(day, new Date())}
      </Text>
    </View>
  );
}

export interface FloatingDayHandle {
  setDay(day: DayKey | undefined): void;
  /** Shows the day, which fades out a moment after the last call. */
  show(): void;
}

/**
 * Shows the day of the topmost message while the list scrolls. Set through a handle, so that the list doesn't
 * re-render.
 */
export function FloatingDay({ ref }: { ref: Ref<FloatingDayHandle> }) {
  const [day, setDay] = useState<DayKey>();
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useImperativeHandle(ref, () => ({
    setDay,
    show() {
      const fadeOut = withDelay(DAY_LABEL_HIDE_MS, withTiming(0, { duration: 250 }));
      opacity.set(withSequence(withTiming(1, { duration: 120 }), fadeOut));
    },
  }));
  return (
    <Animated.View aria-hidden pointerEvents="none" style={[styles.floating, fade]}>
      {day ? <DayPill day={day} /> : null}
    </Animated.View>
  );
}

export function UnreadDivider({ count }: { count: number }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const line = <View style={[styles.line, { backgroundColor: colors.accentBorder }]} />;
  return (
    <View style={styles.unread}>
      {line}
      <Text variant="metaStrong" color="accent">
        {t('chat.unread', { count })}
      </Text>
      {line}
    </View>
  );
}

/** Shown above the oldest message. It keeps its height while older pages load, so that nothing jumps. */
export function TimelineStart({ visit }: { visit: Visit }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const status = useView(visit, (view) => view.status);
  const more = useView(visit, (view) => view.more);
  const isLoading = useView(visit, (view) => view.loadingOlder);
  const isPublic = useView(visit, (view) => view.me?.isPublic);
  // While the status is 'loading' or 'error', the list has only messages that wait to be sent.
  if (status === 'loading') return <Loading />;
  if (status === 'error') return <LoadFailed onRetry={visit.room.refresh} />;
  return more ? (
    <View style={styles.spinner}>{isLoading && <ActivityIndicator color={colors.accent} />}</View>
  ) : (
    <View style={styles.start}>
      <Text variant="meta" color="textSecondary" style={styles.centred}>
        {t(isPublic ? 'chat.startPublic' : 'chat.start')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  day: { alignItems: 'center', paddingTop: space.md },
  pill: { paddingHorizontal: space.md, paddingVertical: space.xs, borderRadius: radius.pill },
  floating: { position: 'absolute', top: 0, width: '100%' },
  unread: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingHorizontal: space.md,
    paddingTop: space.md,
  },
  line: { flex: 1, height: stroke.thin },
  spinner: { height: 44, justifyContent: 'center' },
  centred: { textAlign: 'center' },
  start: { paddingHorizontal: space.xxxl, paddingVertical: space.lg },
});
