/*
 * Shows the global study-time leaderboard of one week or month, with the user's own standing above
 * it. A store made by createGlobalBoard holds the period, the rows and the loading flags, and this
 * component renders from it. Gaining focus or choosing a period goes through the store's open,
 * which can reuse a remembered page, while retries and pulls go straight to load. The leading rows
 * may go to a podium in the list header, and the list shows the rest. Joining from the header card
 * updates the store first, then opens the profile dialog, then reloads.
 */
import { router, useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOutUp, LinearTransition } from 'react-native-reanimated';
import { useStore } from 'zustand';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { refreshGroupFeedState } from '@/groups/GroupFeedBridge';
import { CentredText } from '@/groups/NoticeCard';
import type { GlobalPeriod } from '@/groups/records';
import { GLOBAL_PAGE } from '@/groups/rules';
import { Card, Icon, Touchable } from '@/ui';
import { PendingCard, RefreshFailed, Spinner } from '../common/notices';
import { usePullToRefresh } from '../common/usePullToRefresh';
import { createGlobalBoard } from './globalBoard';
import { LeaderRow } from './LeaderRow';
import { MyBoardLine } from './MyBoardLine';
import { PeriodChips } from './PeriodChips';
import { Podium } from './Podium';
import { ProfileSetup } from './ProfileSetup';
import { podiumOf } from './places';
import { ShowMeCard } from './ShowMeCard';

const PERIODS: GlobalPeriod[] = ['week', 'month'];
/** The user's study time needs a moment to reach the server. */
const RELOAD_AFTER_JOINING_MS = 1500;

export function GlobalLeaderboardScreen({ userId }: { userId: string }) {
  const { t } = useTranslation();
  const padding = useContentPadding(space.md);
  const isFocused = useIsFocused();
  // The lazy initialiser makes one store per mount, so re-renders keep the loaded rows and the
  // store's count of requests.
  const [global] = useState(() => createGlobalBoard(userId));
  const { period, board, failed = false, isLoadingMore } = useStore(global.state);
  const [isSettingUp, setSettingUp] = useState(false);
  // A pull calls load and not open, because open returns without a request while the remembered
  // page is still fresh.
  const refreshControl = usePullToRefresh(global.load);

  // The user may have joined or left the board on the privacy page, which covers this tab.
  useEffect(() => {
    // Without an argument, open keeps the selected period. This call also starts the first load,
    // as nothing else here does so on mounting.
    if (isFocused) void global.open();
  }, [global, isFocused]);

  function joined() {
    // Marks the user as joined in the store at once, so that ShowMeCard leaves without waiting for
    // the delayed reload.
    global.showOptedIn();
    refreshGroupFeedState(true);
    setSettingUp(true);
    setTimeout(global.load, RELOAD_AFTER_JOINING_MS);
  }

  const me = board?.me;
  // With at least three rows and study time in the third, the podium takes three and the list
  // begins at the fourth. Otherwise the podium is empty, and the list shows the rows from the
  // first.
  const podium = podiumOf(board?.rows ?? []);
  // A failed load shows one of two notices: RefreshFailed above a board that is still there, or
  // PendingCard in place of a missing one.
  const header = (
    <View style={[styles.blocks, podium.length === 0 && styles.aboveList]}>
      {failed && board && <RefreshFailed onRetry={global.load} />}
      <View style={styles.periods}>
        <PeriodChips periods={PERIODS} selected={period} onSelect={global.open} />
        <Touchable
          hitSlop={11}
          aria-label={t('social.globalInfo.title')}
          onPress={() => router.navigate('/leaderboard-info')}
        >
          <Icon name="information-outline" size={22} color="textSecondary" />
        </Touchable>
      </View>
      {me && !me.optedIn && (
        <Animated.View entering={FadeIn.duration(200)} exiting={FadeOutUp.duration(250)}>
          <ShowMeCard onJoined={joined} />
        </Animated.View>
      )}
      {me?.optedIn && me.seconds !== undefined && (
        <Animated.View entering={FadeIn.duration(250)} layout={LinearTransition.duration(250)}>
          <MyBoardLine me={me} period={period} />
        </Animated.View>
      )}
      {podium.length > 0 && <Podium rows={podium} me={me?.profileId} />}
      {!board && <PendingCard failed={failed} onRetry={global.load} />}
      {board?.rows.length === 0 && (
        <Card>
          <CentredText>{t('social.global.empty')}</CentredText>
        </Card>
      )}
    </View>
  );

  // List indexes start after the podium, so its length is added back to decide on the divider: the
  // very first row has none when there is no podium, but the fourth place has one below it.
  return (
    <>
      <FlatList
        data={board?.rows.slice(podium.length)}
        keyExtractor={(row) => row.profileId}
        renderItem={({ item, index }) => (
          <LeaderRow
            row={item}
            rank={item.rank ?? null}
            isMe={item.profileId === me?.profileId}
            divider={index + podium.length > 0}
          />
        )}
        initialNumToRender={GLOBAL_PAGE}
        onEndReached={global.loadMore}
        onEndReachedThreshold={0.5}
        contentContainerStyle={padding}
        refreshControl={refreshControl}
        ListHeaderComponent={header}
        ListFooterComponent={
          <>
            {isLoadingMore && <Spinner />}
            <CentredText variant="meta" color="textTertiary" style={styles.rules}>
              {t('social.global.rules')}
            </CentredText>
          </>
        }
      />
      {isSettingUp && me && (
        <ProfileSetup
          me={me}
          onClose={(isChanged) => {
            setSettingUp(false);
            // The loaded rows still hold the old name and picture, so a changed profile needs a
            // new load.
            if (isChanged) void global.load();
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: space.lg },
  aboveList: { marginBottom: space.md },
  periods: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.md },
  rules: { marginTop: space.lg },
});
