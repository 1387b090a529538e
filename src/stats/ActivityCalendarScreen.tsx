/*
 * Fills the screen with a grid of all study days, coloured by a chosen metric. The sessions are
 * read once the screen opens, `useActivity` turns them into a calendar, and the grid reports a
 * pressed day, which opens a dialog. The sizes of the header, month strip and legend are worked
 * out first, because the cells have to fit into the height that remains. Until the rows arrive a
 * placeholder of about the same height is shown, or a notice with a retry if the reading failed.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ACTIVITY_MONTH_STRIP_H, cellSizeToFill } from '@/charts/kit/activityLayout';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { layout, lh, radius, space, useText } from '@/core/tokens';
import { useWindowSize } from '@/platform/windowSize';
import { getAllSessions } from '@/store/queries';
import { useSessionQuery } from '@/timer/useSessionQuery';
import { useStudyTimer } from '@/timer/useStudyTimer';
import {
  Dropdown,
  FitText,
  Icon,
  ReadFailedNotice,
  Skeleton,
  Text,
  Touchable,
  useBack,
  WhileInFront,
} from '@/ui';
import { DayDialog } from './activity/DayDialog';
import { METRICS, metricOptions, metricTotal } from './activity/metrics';
import { useActivity } from './activity/useActivity';
import { ZoomableGrid } from './activity/ZoomableGrid';
import type { Rows } from './sums';

const MIN_HEADER_HEIGHT = 44;
/**
 * One shared array, so that the input of `useActivity` stays the same object between renders while
 * there are no rows.
 */
const NO_ROWS: Rows = [];

/**
 * Opened straight from a link, the screen may have nothing to go back to, so it is replaced by the
 * statistics.
 */
const leave = () => (router.canGoBack() ? router.back() : router.replace('/stats'));

/** The whole study history as one grid, in landscape. */
export function ActivityCalendarScreen() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const parameters = useLocalSearchParams();
  // The link's metric counts for the first render only. An unknown or missing one gives
  // 'sessions'.
  const [metric, setMetric] = useState(METRICS.find((name) => name === parameters.metric) ?? 'sessions');
  const today = useStudyTimer((state) => state.today);
  const { data: rows, status, retry } = useSessionQuery('activity calendar', () => getAllSessions());
  // The infinite limit asks for the whole history. `ActivityBlock` leaves this argument out and
  // shows the last months.
  const { calendar, range, marked, onMark } = useActivity(rows ?? NO_ROWS, today, Number.POSITIVE_INFINITY);
  useBack(leave);
  // Undefined while no day is marked, which keeps the dialog closed.
  const day = calendar.days.find(({ key }) => key === marked);

  const { width, height } = useWindowSize();
  const { top, left, right } = useSafeAreaInsets();
  // The larger inset is used on both sides, so the content stays centred beside a camera cutout.
  // With insets of 44 and 0 and a smaller gutter, both sides get 44, and a window 800 wide leaves
  // 800 - 88 = 712 for the grid.
  const side = Math.max(left, right, layout.gutter);
  const { cardTitle, caption } = useText();
  // Room for the title and one line of caption, so larger text takes height away from the grid.
  const headerHeight = Math.max(MIN_HEADER_HEIGHT, cardTitle.lineHeight + caption.lineHeight);
  const legendHeight = space.md + lh(12);
  // Uses the shorter side as the height: it stays the same while the phone rotates to landscape, and keeps
  // the cells small in a browser window that stays upright.
  const gridHeight =
    Math.min(width, height) - top - headerHeight - ACTIVITY_MONTH_STRIP_H - legendHeight - space.lg;

  // Rows are tested before the status, so rows that are there stay visible even if the status is
  // 'failed'. In an upright window the top padding is at least `space.lg`.
  return (
    <View
      style={[
        styles.screen,
        { paddingTop: width < height ? Math.max(top, space.lg) : top, paddingHorizontal: side },
      ]}
    >
      <WhileInFront>
        <StatusBar hidden />
      </WhileInFront>
      <View style={[styles.header, { minHeight: headerHeight }]}>
        <View style={styles.titles}>
          <FitText variant="cardTitle" role="heading" minScale={0.6}>
            {t('sessions.calendar.title')}
          </FitText>
          <Text variant="caption" color="textSecondary" numberOfLines={2} style={!rows && styles.unread}>
            {t('sessions.calendar.summary', {
              count: calendar.activeDays,
              total: metricTotal(calendar.totals, metric),
              range,
            })}
          </Text>
        </View>
        <Dropdown
          value={metric}
          options={metricOptions(calendar.totals)}
          onSelect={setMetric}
          accessibilityLabel={t('sessions.calendar.changeMetric')}
        />
        <Touchable
          aria-label={t('sessions.calendar.closeFullScreen')}
          hitSlop={10}
          haptic="selection"
          onPress={leave}
          style={[styles.close, { backgroundColor: colors.surfaceAlt }]}
        >
          <Icon name="close" size={20} />
        </Touchable>
      </View>
      {rows ? (
        <ZoomableGrid
          calendar={calendar}
          metric={metric}
          marked={marked}
          onMark={onMark}
          width={width - 2 * side}
          fitted={cellSizeToFill(gridHeight)}
        />
      ) : status === 'failed' ? (
        <ReadFailedNotice onRetry={retry} />
      ) : (
        <Skeleton height={Math.max(80, gridHeight)} radius={radius.card} />
      )}
      {day && <DayDialog day={day} onClose={() => onMark(null)} />}
    </View>
  );
}

/**
 * `unread` hides the summary but keeps its space. Its figures would be those of an empty calendar,
 * and the header would jump if the text were left out.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  titles: { flex: 1 },
  unread: { opacity: 0 },
  close: { width: 36, height: 36, borderRadius: radius.sm, alignItems: 'center', justifyContent: 'center' },
});
