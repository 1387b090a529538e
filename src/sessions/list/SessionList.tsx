/*
 * Draws sessions as one virtualised list: a row of totals, then a heading for each day followed by
 * its cards. The search text and the chosen subjects narrow the sessions, which are then grouped
 * by day and flattened into items. A height is computed for each item, and the same number both
 * positions the item in the list and sizes its view. Spacing changed in a row's styles must
 * therefore be changed in `useItemHeight` too, or rows drift from their computed offsets.
 */
import { router } from 'expo-router';
import { useDeferredValue, useEffect, useRef } from 'react';
import {
  FlatList,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { MAX_FONT_SCALE, space, stroke, type TextVariant, useText } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { groupSessionsByDay, type SessionDayGroup } from '@/store/notes';
import { useSubjectColors } from '@/subjects/useSubjectColors';
import { useSubjectLabel } from '@/subjects/useSubjectLabel';
import { selectionAsync, Text, TotalTile, type TotalTileData } from '@/ui';
import { durationParts, formatDayLabel, formatDurationShort, roundTo } from '@/utils/format';
import { sumSeconds } from '@/utils/periods';
import type { SessionRow } from '@/utils/rows';
import { EmptyState } from './EmptyState';
import { type ListItem, listItems, type SearchEntries, search, searchEntries } from './listRules';
import { SessionListRow } from './SessionListRow';

interface SessionListProps {
  sessions: readonly SessionRow[];
  text: string;
  /** Shows only sessions of these subjects, or of all subjects if this is empty. */
  subjects: readonly string[];
  onClearFilters: () => void;
}

const NONE: readonly SessionRow[] = [];

/**
 * Defined outside the component so that its identity never changes. A new function on each render
 * would defeat the `memo` of `SessionListRow`.
 */
function openSession({ id }: SessionRow): void {
  selectionAsync();
  router.navigate({ pathname: '/session-detail', params: { id } });
}

/**
 * The three kinds share one key space: the word "totals", a date such as 2024-05-09 and a numeric
 * id cannot collide.
 */
const keyOf = (item: ListItem) => {
  if (item.kind === 'totals') return 'totals';
  return item.kind === 'day' ? item.day.date : String(item.session.id);
};

/**
 * Ignores scroll events with a height of 0: browsers may report the end of a scroll only after another page
 * has covered the list.
 */
const renderScroller = ({ onScroll, ...props }: ScrollViewProps) => (
  <ScrollView
    {...props}
    onScroll={(event) => {
      // The handler passed in is the one through which `FlatList` tracks its position, so a
      // skipped event leaves its last known offset in place.
      if (event.nativeEvent.layoutMeasurement.height > 0) onScroll?.(event);
    }}
  />
);

/** Prepares the search right after the list is shown, and only once for everything that is typed. */
function useSearchEntries(sessions: readonly SessionRow[]): SearchEntries {
  const labelOf = useSubjectLabel();
  // The first render gets the empty list, and React prepares the real entries in a later render.
  // After a change of `sessions`, one render may likewise still use the old entries, so a new
  // session can be absent from the search results for a moment.
  const shown = useDeferredValue(sessions, NONE);
  return searchEntries(shown, labelOf);
}

export function SessionList({ sessions, text, subjects, onClearFilters }: SessionListProps) {
  const { t } = useTranslation();
  const subjectColors = useSubjectColors();
  const padding = useContentPadding(0);
  const heightOf = useItemHeight();
  const list = useRef<FlatList<ListItem>>(null);

  const found = search(useSearchEntries(sessions), text);
  // `found` is null when there is nothing to search for, but an empty set when nothing matches.
  // The empty set is truthy, so it still filters and leaves no sessions. A session must pass both
  // the search and the subject filter.
  const visible =
    found || subjects.length > 0
      ? sessions.filter(
          ({ id, subject }) =>
            (!found || found.has(id)) && (subjects.length === 0 || subjects.includes(subject)),
        )
      : sessions;
  const days = groupSessionsByDay(visible);
  const items = listItems(days);
  const frames = framesOf(items, heightOf);

  // Goes back to the top when a filter changes. `subjects` is compared by identity, so the parent
  // must pass the same array until the choice changes, or the list would jump up on other renders.
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [text, subjects]);

  return (
    <FlatList
      ref={list}
      data={items}
      keyExtractor={keyOf}
      getItemLayout={(_, index) => frames[index] ?? { index, length: 0, offset: 0 }}
      stickyHeaderIndices={items.flatMap(({ kind }, index) => (kind === 'day' ? [index] : []))}
      renderItem={({ item, index }) => {
        const height = frames[index]?.length;
        // The totals count the filtered sessions, not all of them.
        if (item.kind === 'totals')
          return <Totals sessions={visible} dayCount={days.length} height={height} />;
        if (item.kind === 'day') return <DayHeader day={item.day} height={height} />;
        return (
          <View style={[styles.session, { height }, item.isLastOfDay && styles.lastOfDay]}>
            <SessionListRow
              session={item.session}
              color={subjectColors.get(item.session.subject)}
              onPress={openSession}
            />
          </View>
        );
      }}
      ListEmptyComponent={
        text.trim() || subjects.length > 0 ? (
          <EmptyState
            icon="magnify-close"
            title={t('sessions.list.noMatchTitle')}
            subtitle={t('sessions.list.noMatchSubtitle')}
            action={{ label: t('sessions.list.clearFilters'), onPress: onClearFilters }}
          />
        ) : (
          <EmptyState
            icon="calendar-blank-outline"
            title={t('sessions.list.emptyTitle')}
            subtitle={t('sessions.list.emptySubtitle')}
          />
        )
      }
      renderScrollComponent={renderScroller}
      initialNumToRender={12}
      maxToRenderPerBatch={16}
      windowSize={9}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={padding}
    />
  );
}

/**
 * Returns each item's height, computed from its lines of text, so that the list can scroll anywhere without
 * measuring.
 */
function useItemHeight(): (item: ListItem) => number {
  const text = useText();
  const { fontScale } = useWindowDimensions();
  // Adds up the line heights and scales them with the system font size up to the cap. Heights of
  // 20 and 16 at a scale of 1.5 give 54, if the cap allows 1.5. Spacing is added afterwards
  // because it does not scale.
  const lines = (...variants: TextVariant[]) =>
    variants.reduce((sum, variant) => sum + text[variant].lineHeight, 0) *
    Math.min(fontScale, MAX_FONT_SCALE);
  const totals = lines('statSm', 'micro') + space.xs + 2 * (space.lg + stroke.thin) + space.sm;
  const day = lines('bodyStrong') + 2 * space.sm;
  // Two lines of text with the gap between them, padding and border above and below, and the space
  // under the card.
  const session = lines('bodyStrong', 'meta') + space.xs + 2 * (space.md + stroke.thin) + space.sm;
  const note = lines('meta') + space.xs;
  return (item) => {
    if (item.kind === 'totals') return totals;
    if (item.kind === 'day') return day;
    // A note adds exactly one line, since the row cuts it off there. The last card of a day has
    // `space.lg` below it instead of `space.sm`; only one extra `space.sm` is counted, so the card
    // keeps its height when `space.lg` is twice `space.sm`.
    return session + (item.session.notes ? note : 0) + (item.isLastOfDay ? space.sm : 0);
  };
}

/**
 * Each item starts where the one before it ends: heights of 80, 36 and 70 give offsets of 0, 80
 * and 116.
 */
function framesOf(items: readonly ListItem[], heightOf: (item: ListItem) => number) {
  let offset = 0;
  return items.map((item, index) => {
    const frame = { index, length: heightOf(item), offset };
    offset += frame.length;
    return frame;
  });
}

interface TotalsProps {
  sessions: readonly SessionRow[];
  dayCount: number;
  height: number | undefined;
}

function Totals({ sessions, dayCount, height }: TotalsProps) {
  const { t } = useTranslation();
  const { value, decimals, unit } = durationParts(sumSeconds(sessions) * 1000);
  // The count that selects the label's wording is rounded like the number in the tile: 1.04 hours
  // with one decimal counts as 1. The labels also serve as React keys, so they must differ from
  // each other.
  const tiles: TotalTileData[] = [
    { label: t('sessions.list.tileSessions'), value: sessions.length },
    {
      label: t(unit === 'hour' ? 'sessions.list.tileHours' : 'sessions.list.tileMinutes', {
        count: roundTo(value, decimals),
      }),
      value,
      decimals,
    },
    { label: t('sessions.list.tileDays'), value: dayCount },
  ];
  return (
    <View style={[styles.totals, { height }]}>
      {tiles.map((tile) => (
        <TotalTile key={tile.label} tile={tile} />
      ))}
    </View>
  );
}

function DayHeader({ day, height }: { day: SessionDayGroup; height: number | undefined }) {
  // The heading sticks to the top while cards scroll beneath it, so it needs a background of its
  // own.
  const { colors } = useTheme();
  return (
    <View style={[styles.day, { height, backgroundColor: colors.background }]}>
      <Text variant="bodyStrong" role="heading" numberOfLines={1} style={styles.date}>
        {formatDayLabel(day.date)}
      </Text>
      <Text variant="metaStrong" color="textSecondary">
        {formatDurationShort(day.total * 1000)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  totals: { flexDirection: 'row', gap: space.sm, paddingBottom: space.sm },
  day: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
  },
  date: { flex: 1 },
  session: { paddingBottom: space.sm },
  lastOfDay: { paddingBottom: space.lg },
});
