/*
 * Draws study activity as a calendar that scrolls sideways and mounts only some of its columns.
 * `ActivityGrid` measures the weekday labels, derives the pitch from the width that they leave,
 * and passes both to `Weeks`. From these, `Weeks` computes the positions, scrolls to its home
 * offset and turns scroll events into the index of the first mounted week. `Week` then shades the
 * days of one column. A press goes up through `onMark` and the marked day comes back as a prop, so
 * no copy of it is kept here.
 */
import {
  type ComponentPropsWithRef,
  type ComponentType,
  useDeferredValue,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { space, stroke } from '@/core/tokens';
import { gridProps } from '@/platform/control';
import { useMouseScrolling } from '@/platform/scrolling';
import { Icon, Touchable } from '@/ui';
import {
  type ActivityCalendar,
  type ActivityDay,
  type ActivityMetric,
  activityValue,
} from '@/utils/activity';
import { getWeekdayNames } from '@/utils/format';
import type { DayKey } from '@/utils/rows';
import { ChartEmpty } from './ChartEmpty';
import {
  ACTIVITY_GAP,
  ACTIVITY_MONTH_STRIP_H,
  cellSizeFor,
  firstMountedWeek,
  mountedWeekCount,
  offsetOfWeek,
  spanOf,
} from './kit/activityLayout';
import { AxisText, IntensityLegend } from './kit/axes';
import { Cell } from './kit/Cell';
import { intensityFill, intensityLevel } from './kit/intensity';

/**
 * The props that `Weeks` gives its scroller. A replacement has to pass on `ref`, `onScroll` and
 * `onContentSizeChange`, or the grid could neither go to its home offset nor mount further weeks.
 */
export type ScrollerProps = ComponentPropsWithRef<typeof ScrollView>;

interface DaysProps {
  calendar: ActivityCalendar;
  metric: ActivityMetric;
  /** The marked day. The parent keeps this state. */
  marked: DayKey | null;
  /**
   * Receives null when the marked day is pressed again.
   */
  onMark: (day: DayKey | null) => void;
  /** Replaces the scroll view around the weeks. */
  Scroller?: ComponentType<ScrollerProps>;
}

interface ActivityGridProps extends DaysProps {
  /** Includes the row labels. */
  width: number;
  /** By default the cells fill the width, within the limits of `cellSizeFor`. */
  cellSize?: number;
  /**
   * Without it, only rows 1, 3 and 5, counted from 0, show their name.
   */
  showAllRowLabels?: boolean;
  /**
   * The expand button is drawn only if this is given.
   */
  onExpand?: () => void;
}

/**
 * The width that `monthAt` reckons with for a label. It does not size the label itself.
 */
const MONTH_WIDTH = 30;

/** A calendar with a column for each week and a row for each weekday. Each day is shaded by `metric`. */
export function ActivityGrid({
  width,
  cellSize,
  showAllRowLabels = false,
  onExpand,
  ...days
}: ActivityGridProps) {
  const { t } = useTranslation();
  // The width of the weekday column as laid out. It is 0 until `onLayout` reports, so the first
  // render uses the minimum. With a grid width of 360 and a measured 34, `room` goes from 334 to
  // 326.
  const [labelsNeed, setLabelsNeed] = useState(0);
  // The empty case returns below the hooks, because React needs the same hooks in each render.
  // From here on there is at least one week.
  const weeks = days.calendar.weeks.length;
  if (weeks === 0) return <ChartEmpty icon="calendar-blank-outline" message={t('stats.charts.noActivity')} />;

  const minLabelWidth = showAllRowLabels ? 32 : 26;
  // In some languages the weekday names need more space.
  const room = width - Math.max(minLabelWidth, labelsNeed);
  // The distance from the start of one week to the start of the next. A given `cellSize` takes
  // precedence over the size that would fill the room.
  const pitch = (cellSize ?? cellSizeFor(room, weeks)) + ACTIVITY_GAP;
  return (
    <View style={[LTR, { width }]}>
      <View style={styles.grid}>
        <View
          aria-hidden
          onLayout={({ nativeEvent }) => setLabelsNeed(Math.round(nativeEvent.layout.width))}
          style={[styles.weekdays, { minWidth: minLabelWidth }]}
        >
          {getWeekdayNames('short').map((name, row) => (
            <View key={row} style={[styles.weekday, { height: pitch - ACTIVITY_GAP }]}>
              {(showAllRowLabels || row % 2 === 1) && (
                <AxisText variant={showAllRowLabels ? 'caption' : 'tab'} style={styles.whole}>
                  {name}
                </AxisText>
              )}
            </View>
          ))}
        </View>
        <Weeks {...days} room={room} pitch={pitch} />
      </View>
      <View style={styles.legend}>
        <IntensityLegend from={t('stats.charts.less')} to={t('stats.charts.more')} swatch={styles.swatch} />
        {onExpand && (
          <Touchable aria-label={t('stats.charts.expandCalendar')} hitSlop={11} onPress={onExpand}>
            <Icon name="fullscreen" size={22} color="textSecondary" />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * Mounts only the weeks in and near the visible part. Cells take their size from the layout, so zooming
 * re-renders none of them.
 */
function Weeks({
  calendar,
  metric,
  marked,
  onMark,
  Scroller = ScrollView,
  room,
  pitch,
}: DaysProps & { room: number; pitch: number }) {
  const { weeks, monthLabels, todayColumn, max } = calendar;
  const scroller = useRef<ScrollView>(null);
  useMouseScrolling(scroller);
  const width = spanOf(weeks.length, pitch);
  // Home is the column of today, or the last week if the calendar has no such column. It depends
  // on `pitch` and `room`, so zooming or resizing can move it.
  const home = offsetOfWeek(todayColumn ?? weeks.length - 1, pitch, room);
  // Runs when `home` changes and again when the content changes size, because a scroll view cannot
  // scroll past the content that it has laid out so far.
  const goHome = () => scroller.current?.scrollTo({ x: home, animated: false });
  useLayoutEffect(goHome, [home]);

  /**
   * Returns the offset of a month's label. It is above the month's first week, or a little further right if
   * the left edge would cut it off when the calendar opens.
   */
  function monthAt(week: number): number {
    // Keeps the last label inside the grid. With a width of 200 and a pitch of 20, week 9 would
    // start at 180, but its label goes to 170. The inner `max` prevents a negative offset in a
    // very narrow grid.
    const start = Math.min(week * pitch, Math.max(0, width - MONTH_WIDTH));
    // With `home` at 100, a label at 80 would reach to 110 and be cut, so it moves to 100. One at
    // 60 ends at 90, wholly out of view, and stays.
    return start < home && home < start + MONTH_WIDTH ? home : start;
  }

  const [scrolled, setScrolled] = useState({ home, first: firstMountedWeek(home, pitch) });
  // The stored week is valid only for the `home` it was saved with. After a change of layout it is
  // ignored in the same render, so no frame mounts weeks for the old offset.
  const first = scrolled.home === home ? scrolled.first : firstMountedWeek(home, pitch);
  // Renders the page around the grid first.
  const isShown = useDeferredValue(true, false);
  // `slice` stops at the last week, so fewer may be mounted there. An index into `mounted` needs
  // `first` added to give the real column, which also keeps the keys stable while the window
  // moves.
  const mounted = isShown ? weeks.slice(first, first + mountedWeekCount(room, pitch)) : [];

  return (
    <Scroller
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onContentSizeChange={goHome}
      onScroll={({ nativeEvent }) => {
        const now = firstMountedWeek(nativeEvent.contentOffset.x, pitch);
        // Scroll events that leave the first mounted week unchanged cause no render.
        if (now !== first) setScrolled({ home, first: now });
      }}
    >
      <View style={{ width, height: ACTIVITY_MONTH_STRIP_H + spanOf(7, pitch) }}>
        {mounted.map(
          (_, index) =>
            monthLabels[first + index] && (
              <AxisText
                key={first + index}
                aria-hidden
                style={[styles.month, { left: monthAt(first + index) }]}
              >
                {monthLabels[first + index]}
              </AxisText>
            ),
        )}
        <View
          {...gridProps({ right: 7, down: 1 })}
          style={[styles.weeks, { left: first * pitch, width: spanOf(mounted.length, pitch) }]}
        >
          {mounted.map((days, index) => (
            <Week
              key={first + index}
              days={days}
              metric={metric}
              max={max[metric]}
              marked={days.some((day) => day?.key === marked) ? marked : null}
              onMark={onMark}
            />
          ))}
        </View>
      </View>
    </Scroller>
  );
}

interface WeekProps extends Omit<DaysProps, 'calendar' | 'Scroller'> {
  /**
   * A null leaves an empty slot, which keeps the other days in their weekday rows.
   */
  days: readonly (ActivityDay | null)[];
  /**
   * Belongs to the whole calendar, so shades can be compared between weeks.
   */
  max: number;
}

/**
 * `marked` is null unless this week contains the marked day, so moving the mark changes that prop
 * only for the weeks it leaves and enters.
 */
function Week({ days, metric, max, marked, onMark }: WeekProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Looked up by row, so the days of a week must come in the same order as these names.
  const names = getWeekdayNames('short');
  return (
    <View style={styles.week}>
      {days.map((day, row) => (
        <View key={row} style={styles.slot}>
          {day && (
            <Cell
              label={t('stats.charts.dayCellA11y', {
                weekday: names[row] ?? '',
                day: Number(day.key.slice(8)),
                count: day.sessions,
              })}
              selected={day.key === marked}
              onPress={() => onMark(day.key === marked ? null : day.key)}
              style={[
                styles.slot,
                { backgroundColor: intensityFill(intensityLevel(activityValue(day, metric), max), colors) },
                day.key === marked
                  ? { borderWidth: stroke.thin, borderColor: colors.text }
                  : { borderWidth: stroke.hairline, borderColor: colors.border },
              ]}
            />
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The weekday column repeats the month strip's height and the cell gap, which keeps each name
 * level with its row of cells. Change them together.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row' },
  weekdays: { paddingTop: ACTIVITY_MONTH_STRIP_H, paddingRight: 2, gap: ACTIVITY_GAP },
  weekday: { justifyContent: 'center', alignItems: 'flex-start' },
  // The label may be taller than its cell, and without the negative margin Android would cut it off.
  whole: { marginVertical: -space.sm },
  month: { position: 'absolute', top: 0 },
  weeks: {
    position: 'absolute',
    top: ACTIVITY_MONTH_STRIP_H,
    bottom: 0,
    flexDirection: 'row',
    gap: ACTIVITY_GAP,
  },
  week: { flex: 1, gap: ACTIVITY_GAP },
  slot: { flex: 1 },
  legend: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: space.md,
  },
  swatch: { borderWidth: stroke.hairline },
});
