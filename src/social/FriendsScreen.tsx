/*
 * Shows the groups and the leaderboard as two pages that the user can switch by tab or by swipe,
 * once the gate has provided a user ID. The selected page is held here in state, and both the
 * switch and the pager report a new choice through the same function, which also stores it. The
 * scroll position is a shared value that the pager writes and the switch reads. Links can ask for
 * a page or a dialog through the route's parameters.
 */
import { router, useIsFocused, useLocalSearchParams, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { kvStore } from '@/core/kvStore';
import { AccountGate } from './common/AccountGate';
import { JoinDialog } from './join/JoinDialog';
import { GlobalLeaderboardScreen } from './leaderboard/GlobalLeaderboardScreen';
import { GroupsScreen } from './list/GroupsScreen';
import { Pager } from './Pager';
import { PageSwitch } from './PageSwitch';
import { type FriendsPage, isPage, PAGES } from './pages';

const PAGE_KEY = 'friends_tab_view_v1';

/**
 * Falls back to the groups if nothing valid is stored or if reading throws, because this runs
 * during the first render and an error would break the screen.
 */
function storedPage(): FriendsPage {
  try {
    const page = kvStore.getItemSync(PAGE_KEY);
    return isPage(page) ? page : 'groups';
  } catch {
    return 'groups';
  }
}

export const FriendsScreen = () => <AccountGate>{(userId) => <Pages userId={userId} />}</AccountGate>;

function Pages({ userId }: { userId: string }) {
  const { view, open } = useLocalSearchParams<{ view?: string; open?: string }>();
  const navigation = useNavigation<{ setParams(params: object): void }>();
  const isFocused = useIsFocused();
  // A valid `view` wins. Without one, any `open` means the groups page, so `?open=join` gives
  // "groups", and no parameters give undefined.
  const asked = isPage(view) ? view : open ? 'groups' : undefined;
  // A page that a link asked for is right from the first render, so the stored one doesn't flash
  // up before it.
  const [{ page, animated }, setSelected] = useState(() => ({
    page: asked ?? storedPage(),
    animated: false,
  }));
  const [isJoining, setJoining] = useState(false);
  const progress = useSharedValue(PAGES.indexOf(page));

  // Opens what a link asked for, and clears the route's parameters. Otherwise it would open again later, and
  // the same link wouldn't work a second time.
  const grant = useEffectEvent((wanted: FriendsPage) => {
    // This page isn't stored, so a link doesn't change which page the user finds next time.
    setSelected({ page: wanted, animated: false });
    navigation.setParams({ view: undefined, open: undefined });
    if (open === 'join') setJoining(true);
    if (open === 'create') router.navigate('/groups/new');
  });
  // A link that arrives while the screen is out of focus waits until it is focused. Clearing the
  // parameters makes `asked` undefined, so the effect's next run does nothing.
  useEffect(() => {
    if (asked && isFocused) grant(asked);
  }, [asked, open, isFocused]);

  function choose(chosen: FriendsPage) {
    setSelected({ page: chosen, animated: true });
    // A failed write is ignored: the page has changed already, and just the memory of it is lost.
    kvStore.setItem(PAGE_KEY, chosen).catch(() => {});
  }

  return (
    <View style={styles.fill}>
      <PageSwitch selected={page} progress={progress} onPick={choose} />
      <Pager selected={page} animated={animated} progress={progress} onSwipe={choose}>
        {{
          groups: <GroupsScreen userId={userId} active={page === 'groups'} onJoin={() => setJoining(true)} />,
          leaderboard: <GlobalLeaderboardScreen userId={userId} />,
        }}
      </Pager>
      <JoinDialog visible={isJoining} onClose={() => setJoining(false)} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
