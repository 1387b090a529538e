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
/** Whoever is within this share of the list's height from its end follows what comes. */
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

/** The unread divider stays at this read mark, and the list begins there when much is unread, else at its end. */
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
  /** Seen from the end. A list that is still opening is on its way there. */
  const isAbove = useRef(false);
  const [{ readMark, start }, setOpening] = useState(() => openingOf(room.getView()));
  const rows = useRows(visit, readMark);
  const [isAway, setAway] = useState(start !== undefined);

  const newestSeq = useView(visit, (view) => view.messages[0]?.seq);
  const isActive = useSyncExternalStore(appState.subscribe, appState.current) === 'active';
  // What was saved may be followed by more that is unread.
  const [isCaughtUp, setCaughtUp] = useState(false);
  useEffect(() => void room.refresh().then(() => setCaughtUp(true)), [room]);
  const isReading = isCaughtUp && isActive && isFocused;
  useHeardMessages(visit, isReading, newestSeq);
  const readToEnd = useEffectEvent(() => {
    const next = openingOf(room.getView());
    // While the reader was away, more has come than is in sight.
    if (next.start !== undefined && !(start && next.readMark === readMark)) {
      // The list opens anew, at the first of it, unless they read further up.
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

  // A glide across rows that aren't measured yet ends short of the end.
  function toNewest(): void {
    const { distanceFromEnd = 0, scrollLength = 0 } = list.current?.getState() ?? {};
    void list.current?.scrollToEnd({ animated: distanceFromEnd < scrollLength });
  }
  // Once the new row and the emptied composer are laid out: the list takes that shift for a scroll of the user's.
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
    // What came while the reader was further up is no reason to send them back there.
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
        // A mouse wheel begins no drag, and a new message that moves the end along is no reason for the label.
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
