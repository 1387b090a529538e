/*
 * Shows one group's chat, from the route's id to the header, timeline and composer. The screen
 * waits for the chat rooms of the signed-in user and meanwhile shows a sign-in card, a loading
 * notice or a failure notice. Once the rooms are there, a visit is created around the group's
 * room, and the parts below read their data through that visit. If the room's status turns to
 * gone, the screen keeps trying to open it again and replaces the visit when that works.
 */
import { Stack, useIsFocused, useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';
import { useAccount } from '@/account/useAccount';
import { useTranslation } from '@/core/i18n';
import { MINUTE_MS } from '@/core/time';
import { useContentPadding } from '@/core/useScreenMetrics';
import { SignInCard } from '@/groups/NoticeCard';
import { KeyboardPull, useKeyboardHeight } from '@/platform/keyboardTracking';
import { notifications } from '@/timer/notifications/notifications';
import { AppHeader, goBack } from '@/ui';
import { Composer } from './composer/Composer';
import { chats } from './device';
import type { Room } from './engine/room';
import { ChatMenus } from './menus/ChatMenus';
import { MessageOverlays } from './menus/MessageOverlays';
import { ReactionBar } from './menus/ReactionBar';
import { chatTitle } from './names';
import { ChatHeader } from './screen/ChatHeader';
import { LoadFailed, Loading, Unavailable } from './screen/Notices';
import { StatusLine } from './screen/StatusLine';
import { createVisit, useView, type Visit } from './screen/visit';
import { Timeline } from './timeline/Timeline';

const MAX_WIDTH = 672;

export function ChatScreen() {
  const { t } = useTranslation();
  const { id, name } = useLocalSearchParams<{ id: string; name?: string }>();
  // Undefined until the chat cache is known to belong to the signed-in user.
  const rooms = useStore(chats.current, (state) => state.rooms);
  // A notification opens the chat without a name, because it has only the group's id.
  const title = name || t('chat.title');

  // The key remounts OpenChat when the rooms or the group change. That is necessary because
  // OpenChat calls `open` for its first visit just once, in a state initializer, and would
  // otherwise stay with the former room.
  return (
    <View style={styles.fill}>
      {rooms ? (
        <OpenChat key={`${rooms.key} ${id}`} open={() => rooms.chatRoom(id)} title={title} />
      ) : (
        <>
          <Stack.Screen options={{ title }} />
          <AppHeader title={title} onBack={goBack} />
          <NoRoom />
        </>
      )}
    </View>
  );
}

/** Keeps the room attached while mounted. Shows `title` until the room knows the group's current name. */
function OpenChat({ open, title: firstTitle }: { open: () => Room; title: string }) {
  const [visit, setVisit] = useState(() => createVisit(open()));
  const status = useView(visit, (view) => view.status);
  const group = useView(visit, (view) => view.me?.group);
  const title = group ? chatTitle(group) : firstTitle;
  const isFocused = useIsFocused();
  // Sets a new visit only if the room is ready after the refresh. Otherwise the old visit stays,
  // and with it the notice that the chat is unavailable. As an effect event it uses the latest
  // `open` without restarting the timer below.
  const reopen = useEffectEvent(async () => {
    const room = open();
    await room.prepare();
    await room.refresh();
    if (room.getView().status === 'ready') setVisit(createVisit(room));
  });
  // A removed member may join the group again, also on another device, so keep trying to reopen the chat.
  useEffect(() => {
    // The first attempt runs at once and the others follow every minute. Losing focus, or a status
    // other than gone, clears the timer. A disabled chat isn't retried.
    if (!isFocused || status !== 'gone') return;
    void reopen();
    const timer = setInterval(() => reopen(), MINUTE_MS);
    return () => clearInterval(timer);
  }, [isFocused, status]);
  // What `attach` returns serves as the effect's cleanup, so a change of visit releases the former
  // room before the new one is attached.
  useEffect(() => visit.room.attach(), [visit]);
  useEffect(() => visit.room.subscribe(visit.dropWithdrawn), [visit]);
  if (status === 'gone' || status === 'disabled') {
    return (
      <>
        <Stack.Screen options={{ title }} />
        <AppHeader title={title} onBack={goBack} />
        <Unavailable reason={status} />
      </>
    );
  }
  return (
    <>
      <Stack.Screen options={{ title }} />
      <ChatHeader visit={visit} title={title} />
      <Chat visit={visit} />
    </>
  );
}

/**
 * Stands in while there are no rooms. A signed-in user without a cloud profile gets one refresh of
 * the plan, and the failure notice appears if the profile is still lacking after that.
 */
function NoRoom() {
  const { isLoaded, isSignedIn, cloudUser, refreshPlan } = useAccount();
  const [hasAsked, setAsked] = useState(false);
  const padding = useContentPadding();
  const lacksProfile = isSignedIn && !cloudUser;
  useEffect(() => {
    // `hasAsked` limits this to one request per try. The retry button sets it back to false, which
    // runs the effect again and shows the loading notice meanwhile.
    if (lacksProfile && !hasAsked) void refreshPlan().then(() => setAsked(true));
  }, [lacksProfile, hasAsked, refreshPlan]);
  // Waits for `isLoaded`, so that the sign-in card doesn't flash up while the account is still
  // loading.
  if (isLoaded && !isSignedIn) {
    return (
      <ScrollView contentContainerStyle={padding}>
        <SignInCard />
      </ScrollView>
    );
  }
  return lacksProfile && hasAsked ? <LoadFailed onRetry={() => setAsked(false)} /> : <Loading />;
}

function Chat({ visit }: { visit: Visit }) {
  const { room } = visit;
  const status = useView(visit, (view) => view.status);
  // Pending messages count too, so a chat that holds nothing but an unsent message shows the
  // timeline rather than a loading or failure notice.
  const isEmpty = useView(visit, (view) => view.messages.length + view.pending.length === 0);
  const isKnown = useView(visit, (view) => view.me !== null);
  const photoQuota = useView(visit, (view) => view.photoQuota);
  const isFocused = useIsFocused();
  const keyboardHeight = useKeyboardHeight(isFocused);
  const { bottom } = useSafeAreaInsets();
  // Takes the larger of the two and not their sum: with a keyboard of 300 and a bottom inset of 34
  // the padding is 300, and with the keyboard closed it is 34.
  const aboveKeyboard = useAnimatedStyle(() => ({ paddingBottom: Math.max(keyboardHeight.get(), bottom) }));
  const root = useRef<View>(null);

  // Tells the notifications which chat is on screen. The cleanup withdraws that on blur as well as
  // on unmount, since a screen further down the stack stays mounted.
  useEffect(() => {
    if (!isFocused) return;
    notifications.setOpenChat(room.groupId);
    return () => notifications.setOpenChat(undefined);
  }, [isFocused, room]);

  useEffect(() => {
    if (photoQuota) visit.sayNoPhotosLeft(photoQuota.resetAt);
  }, [photoQuota, visit]);

  return (
    <View ref={root} collapsable={false} style={styles.fill}>
      {/* Before the list, so that the Tab key moves between this bar and the header's buttons. */}
      <ReactionBar visit={visit} root={root} />
      <Animated.View style={[styles.column, aboveKeyboard]}>
        {isEmpty && status === 'loading' ? (
          <Loading />
        ) : isEmpty && status === 'error' ? (
          <LoadFailed onRetry={room.refresh} />
        ) : (
          <KeyboardPull>
            {/* Remounts once `me` is known: its read mark decides where the list opens. */}
            <Timeline key={String(isKnown)} visit={visit} isFocused={isFocused} />
          </KeyboardPull>
        )}
        <StatusLine visit={visit} />
        <Composer visit={visit} />
      </Animated.View>
      <ChatMenus visit={visit} />
      <MessageOverlays visit={visit} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { flex: 1, width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center' },
});
