/*
 * Turns the state of the page's store into a single `FlatList`, so that everything below the
 * navigator's header scrolls together. The rows are either leaderboard entries or the activity
 * feed, and the other blocks sit in the list's header and footer. The members tab has no rows at
 * all, as its content is the footer. One `useGroupActions` serves the header, the rows, the
 * members tab and the dialogs, so a choice made in any of them leads to the same `GroupDialogs`.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { CentredText } from '@/groups/NoticeCard';
import type { GroupDetail } from '@/groups/records';
import { Button } from '@/ui';
import { PendingCard, RefreshFailed, Spinner } from '../common/notices';
import { usePullToRefresh } from '../common/usePullToRefresh';
import { LeaderRow } from '../leaderboard/LeaderRow';
import { PeriodChips } from '../leaderboard/PeriodChips';
import { podiumOf } from '../leaderboard/places';
import { GroupPodium, GroupStats } from './boardBlocks';
import { boardEntries, type Entry, feedEntries } from './entries';
import { DayHeader, FeedLine } from './feedLines';
import { GroupDialogs } from './GroupDialogs';
import { GroupHeader } from './GroupHeader';
import { GroupTabs } from './GroupTabs';
import { type GroupPage, PERIODS, studyingIn } from './groupPage';
import { InviteCard } from './InviteCard';
import { LiveList } from './LiveList';
import { MembersTab } from './MembersTab';
import { useGroupActions } from './useGroupActions';

/** The group's page as one list. A private group has three tabs, a public one only the leaderboard. */
export function GroupList({ page, detail }: { page: GroupPage; detail: GroupDetail }) {
  const { t } = useTranslation();
  const padding = useContentPadding();
  const { live, lists, failed, isPaging, tab, period } = useStore(page.state);
  const { group } = detail;
  const actions = useGroupActions(group, page);
  const refreshControl = usePullToRefresh(() => page.refresh(true));

  // At most one of `board` and `feed` is set. Both are undefined on the members tab and while the
  // chosen list has no data yet, which is what brings up the `PendingCard`.
  const board = tab === 'leaderboard' ? lists[period] : undefined;
  const feed = tab === 'activity' ? lists.feed : undefined;
  // Rows on the podium are cut from the list so that they don't appear twice. With three of them,
  // the list starts at the fourth entry. This relies on `podiumOf` taking rows from the front and
  // on `boardEntries` giving one entry per row in the same order.
  const podium = board && group.isPublic ? podiumOf(board.rows) : [];
  const entries = board ? boardEntries(board).slice(podium.length) : feedEntries(feed?.items ?? []);
  // A private group shows who is studying in `LiveList` instead, so its rows get no mark.
  const studying = group.isPublic ? studyingIn(live?.presence) : [];
  // Without a handler, the rows of a private group offer no choices. Those are in its members tab.
  const onSelect = group.isPublic ? actions.choose : undefined;
  // On the members tab this reads the flag of a leaderboard, but no block shown there uses it.
  const hasFailed = failed[tab === 'activity' ? 'feed' : period] ?? false;
  const retry = () => (tab === 'activity' ? page.loadFeed() : page.loadBoard());

  // The two feed kinds return early, which leaves a leaderboard entry for the rest. The first row
  // gets a divider only if a podium comes before it: index 0 plus 3 podium rows is above 0, while
  // 0 plus 0 isn't.
  function renderItem({ item: entry, index }: { item: Entry; index: number }) {
    if (entry.kind === 'day') return <DayHeader day={entry.day} first={index === 0} />;
    if (entry.kind === 'session') return <FeedLine item={entry.item} first={entry.first} last={entry.last} />;
    return (
      <LeaderRow
        row={entry.row}
        rank={entry.rank}
        isMe={entry.row.profileId === board?.me}
        studying={studying.includes(entry.row.profileId)}
        divider={index + podium.length > 0}
        onSelect={onSelect}
      />
    );
  }

  // A failed load appears in one of two ways. If older rows are there, they stay and
  // `RefreshFailed` is put above them, and if there are none, `PendingCard` takes their place. The
  // text about no activity needs a loaded feed with zero items, so it doesn't show during loading.
  const header = (
    <View style={[styles.blocks, tab === 'leaderboard' ? styles.aboveBoard : styles.aboveList]}>
      {!group.isPublic && live && <LiveList members={live.presence.members ?? []} offset={live.offset} />}
      {!group.isPublic && <GroupTabs selected={tab} onSelect={page.selectTab} />}
      {hasFailed && (board || feed) && <RefreshFailed onRetry={retry} />}
      {tab === 'leaderboard' && (
        <View style={styles.figures}>
          <PeriodChips periods={PERIODS} selected={period} onSelect={page.selectPeriod} />
          <GroupStats board={board} />
        </View>
      )}
      {podium.length > 0 && (
        <GroupPodium rows={podium} me={board?.me} studying={studying.length} onSelect={onSelect} />
      )}
      {tab !== 'members' && !board && !feed && <PendingCard failed={hasFailed} onRetry={retry} />}
      {feed?.items.length === 0 && <CentredText>{t('social.group.noActivity')}</CentredText>}
    </View>
  );

  // All three footers are built on each render and the tab picks one. The check of `nextOffset`
  // ends in `null` because `&&` would pass on an offset of 0, and React Native can't render a bare
  // number outside a `Text`. `detail.members` may be missing although the group itself has loaded,
  // so that tab has its own pending card with the group's failure flag.
  const footers = {
    leaderboard: (
      <View style={[styles.blocks, styles.belowList]}>
        {board?.nextOffset ? (
          <Button
            variant="secondary"
            label={t('social.group.showMore')}
            loading={isPaging}
            onPress={page.loadMoreBoard}
          />
        ) : null}
        <CentredText variant="meta" color="textTertiary">
          {t('social.group.countsNote')}
        </CentredText>
        {!group.isPublic && group.memberCount <= 1 && (
          <InviteCard group={group} icon="account-multiple-plus-outline" />
        )}
      </View>
    ),
    activity: isPaging ? <Spinner /> : null,
    members: detail.members ? (
      <MembersTab group={group} members={detail.members} actions={actions} />
    ) : (
      <PendingCard failed={failed.group ?? false} onRetry={page.refresh} />
    ),
  };

  // Only the feed loads more on scrolling. For the other tabs `onEndReached` is undefined, and the
  // leaderboard grows through its button. Opening the chat sets the unread count to 0 in the
  // page's own detail, which removes the dot in the header.
  return (
    <>
      <GroupHeader
        detail={detail}
        onChatOpened={() => page.changeDetail({ chatUnread: 0 })}
        onAsk={actions.ask}
      />
      <FlatList
        data={entries}
        renderItem={renderItem}
        initialNumToRender={12}
        maxToRenderPerBatch={10}
        windowSize={7}
        removeClippedSubviews={false}
        onEndReached={feed && page.loadMoreFeed}
        onEndReachedThreshold={0.5}
        contentContainerStyle={padding}
        refreshControl={refreshControl}
        ListHeaderComponent={header}
        ListFooterComponent={footers[tab]}
      />
      <GroupDialogs group={group} actions={actions} />
    </>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: space.lg },
  figures: { gap: space.md },
  aboveBoard: { marginBottom: space.md },
  aboveList: { marginBottom: space.lg },
  belowList: { marginTop: space.md },
});
