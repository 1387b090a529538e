import { LegendList, type LegendListRef, type ViewToken } from '@legendapp/list/react-native';
import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, shadow, space, stroke } from '@/core/tokens';
import { chatChanged } from '@/groups/groupCache';
import { appState } from '@/platform/appState';
import { aboveKeyboardProps } from '@/platform/control';
import { Icon, Touchable } from '@/ui';
import type { ChatView } from '../engine/types';
import { useView, type Visit } from '../screen/visit';
import { DayPill, FloatingDay, type FloatingDayHandle, TimelineStart, UnreadDivider } from './Markers';
import { MessageBubble } from './MessageBubble';
import { buildChatRows, type ChatRow, dayOf, isSameRow, piecesOf } from './rows';
import { useHeardMessages } from './useHeardMessages';

const SCROLL_AWAY_PX = 400;
/** The list follows new messages while it is this close to its end, as a fraction of its visible height. */
const FOLLOWED = 0.1;
/** With more rows than this below the unread divider, the chat opens at the divider. */
const ROWS_IN_SIGHT = 8;
const VIEWABILITY = { itemVisiblePercentThreshold: 10 };

const keyOf = (row: ChatRow) => row.key;
const typeOf = (row: ChatRow) => (row.kind === 'msg' && row.m.image ? 'photo' : row.kind);

/** Oldest first. */
function useRows(visit: Visit, readMark: number | undefined): ChatRow[] {
  const messages = useView(visit, (view) => view.messages);
  const pending = useView(visit, (view) => view.pending);
  const more = useView(visit, (view) => view.more);
  const meId = useView(visit, (view) => view.me?.profileId);
  const blocked = useView(visit, (view) => view.me?.blocked);
  return buildChatRows({ messages, pending, more, meId, blocked, readMark }).reverse();
}

/**
 * Returns how the list opens. The unread divider stays at `readMark`. `start` is set if much is unread: the
 * list then opens at the divider, otherwise at its end.
 */
function openingOf({ me, ...view }: ChatView) {
  const readMark = me?.readSeq;
  const rows = buildChatRows({ ...view, meId: me?.profileId, blocked: me?.blocked, readMark }).reverse();
  const index = rows.findIndex(({ kind }) => kind === 'unread');
  const divider = rows[index];
  const isFar = rows.length - 1 - index > ROWS_IN_SIGHT;
  return {
    readMark,
    unread: divider?.kind === 'unread' ? divider.count : 0,
    start: divider && isFar ? { index, viewPosition: 0.15 } : undefined,
  };
}

export function Timeline({ visit, isFocused }: { visit: Visit; isFocused: boolean }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { room } = visit;
  const list = useRef<LegendListRef>(null);
  const floatingDay = useRef<FloatingDayHandle>(null);
  /** Whether the list is scrolled up from its end. False until the list is first laid out. */
  const isAbove = useRef(false);
  const [{ readMark, start }, setOpening] = useState(() => openingOf(room.getView()));
  const rows = useRows(visit, readMark);
  const [isAway, setAway] = useState(start !== undefined);

  const newestSeq = useView(visit, (view) => view.messages[0]?.seq);
  const isActive = useSyncExternalStore(appState.subscribe, appState.current) === 'active';
  // The server may have more unread messages than the cache, so nothing counts as read before this refresh.
  const [isCaughtUp, setCaughtUp] = useState(false);
  useEffect(() => void room.refresh().then(() => setCaughtUp(true)), [room]);
  const isReading = isCaughtUp && isActive && isFocused;
  useHeardMessages(visit, isReading, newestSeq);
  const readToEnd = useEffectEvent(() => {
    const next = openingOf(room.getView());
    // More messages have arrived at once than fit on the screen, as after a time in the background.
    if (next.start !== undefined && !(start && next.readMark === readMark)) {
      // Reopen the list at the first unread message, unless the reader is further up.
      if (!isAbove.current || list.current?.getState().isFollowingEnd) setOpening(next);
      setAway(true);
      chatChanged.emit({ groupId: room.groupId, unread: next.unread });
    } else if (isCaughtUp) {
      room.markRead();
      chatChanged.emit({ groupId: room.groupId, unread: 0 });
    }
  });
  useEffect(() => {
    if (!isAway && isActive && isFocused) readToEnd();
  }, [newestSeq, isAway, isActive, isFocused, isCaughtUp]);

  // Scrolls long distances without animation: an animated scroll across rows that aren't measured yet would
  // stop too early.
  function toNewest(): void {
    const { distanceFromEnd = 0, scrollLength = 0 } = list.current?.getState() ?? {};
    void list.current?.scrollToEnd({ animated: distanceFromEnd < scrollLength });
  }
  // Scrolls to a sent message once its row and the emptied composer are laid out. The list doesn't follow by
  // itself, because it mistakes the changed layout for a scroll by the user.
  useEffect(() => {
    const jump = () => list.current?.scrollToEnd({ animated: false });
    return visit.sent.subscribe(() => requestAnimationFrame(() => requestAnimationFrame(jump)));
  }, [visit]);

  const jumpTo = useEffectEvent((seq: number) => {
    const index = rows.findIndex((row) => row.kind === 'msg' && piecesOf(row).some(({ m }) => m.seq === seq));
    if (index >= 0) {
      void list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: true });
      visit.flash('highlight', seq);
    } else {
      visit.say(t('chat.quoteTooOld'));
      void room.loadOlder();
    }
  });
  useEffect(() => visit.quotePressed.subscribe((seq) => jumpTo(seq)), [visit]);

  function notePosition(): number {
    const { distanceFromEnd: distance = 0, scrollLength = 0 } = list.current?.getState() ?? {};
    isAbove.current = distance > FOLLOWED * scrollLength;
    // Messages that arrived while the reader was further up count as read now, or `readToEnd` would reopen
    // the list at the first of them.
    if (isAway && isReading && distance <= SCROLL_AWAY_PX) room.markRead();
    setAway(distance > SCROLL_AWAY_PX);
    return distance;
  }

  function onViewable({ viewableItems }: { viewableItems: ViewToken<ChatRow>[] }): void {
    const top = viewableItems.find(({ item }) => item.kind !== 'unread')?.item;
    floatingDay.current?.setDay(top?.kind === 'msg' ? dayOf(top.m) : undefined);
  }

  function renderRow({ item }: { item: ChatRow }) {
    if (item.kind === 'day') return <DayPill day={item.day} />;
    if (item.kind === 'unread') return <UnreadDivider count={item.count} />;
    return (
      <MessageBubble visit={visit} m={item.m} pending={item.pending} album={item.album} first={item.first} />
    );
  }

  return (
    <View style={styles.fill}>
      <LegendList
        key={start && readMark}
        ref={list}
        data={rows}
        keyExtractor={keyOf}
        itemsAreEqual={isSameRow}
        getItemType={typeOf}
        renderItem={renderRow}
        estimatedItemSize={64}
        recycleItems={false}
        initialScrollAtEnd={!start}
        initialScrollIndex={start}
        alignItemsAtEnd
        maintainScrollAtEnd
        maintainScrollAtEndThreshold={FOLLOWED}
        maintainVisibleContentPosition
        ListHeaderComponent={<TimelineStart visit={visit} />}
        ListFooterComponent={<View style={styles.footer} />}
        onStartReached={room.loadOlder}
        onStartReachedThreshold={0.4}
        onLoad={notePosition}
        // Shows the day for mouse wheels too, which begin no drag. Ignores scrolls near the end, because new
        // messages cause those, too.
        onScroll={() => notePosition() > SCROLL_AWAY_PX && floatingDay.current?.show()}
        onScrollBeginDrag={() => {
          visit.clearSelection();
          floatingDay.current?.show();
        }}
        scrollEventThrottle={100}
        viewabilityConfig={VIEWABILITY}
        onViewableItemsChanged={onViewable}
        {...aboveKeyboardProps}
        style={styles.fill}
      />
      <FloatingDay ref={floatingDay} />
      {isAway && (
        <Touchable
          aria-label={t('chat.toNewest')}
          onPress={toNewest}
          style={[
            styles.toNewest,
            shadow.overlay,
            { backgroundColor: colors.elevated, borderColor: colors.border },
          ]}
        >
          <Icon name="chevron-double-down" size={22} color="textSecondary" />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  footer: { height: space.sm },
  toNewest: {
    position: 'absolute',
    end: space.md,
    bottom: space.lg,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    borderWidth: stroke.thin,
  },
});
