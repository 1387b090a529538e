/*
 * Shows the group behind an invite code and lets the user join it, open it or sign in first. The
 * screen waits for the account, then mounts the invitation, which loads the preview and the user's
 * own groups together. A signed-out visitor's code is kept while the sign-in page is open, and
 * dropped if the visitor leaves otherwise. Joining refreshes the shared group state before it
 * opens the group, or leads to the consent page if consent is needed.
 */
import { router, useLocalSearchParams, useNavigation } from 'expo-router';
import { findFocusedRoute, type NavigationState } from 'expo-router/react-navigation';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { needsConsent, socialErrorText } from '@/account/socialErrors';
import { useAccount } from '@/account/useAccount';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { Emoji } from '@/groups/Avatar';
import { refreshGroupFeedState } from '@/groups/GroupFeedBridge';
import { groupApi, previewInvite } from '@/groups/groupApi';
import { keepInvite } from '@/groups/keptInvites';
import { CentredText } from '@/groups/NoticeCard';
import type { InvitePreview } from '@/groups/records';
import { INVITE_RE } from '@/groups/rules';
import { Button, Card, Live, useGoOn } from '@/ui';
import { consentHref } from '../common/links';
import { GoneCard, PendingCard, Spinner } from '../common/notices';
import { useBusy } from '../common/useBusy';
import { useLoad } from '../common/useLoad';
import { DEFAULT_GROUP_ICON } from '../edit/groupIcons';

interface Invite {
  /** Null if there is no group with this code. */
  preview: InvitePreview | null;
  /** The group's id, when the user is in it already. */
  joinedId?: string;
}

async function loadInvite(code: string, isSignedIn: boolean): Promise<Invite> {
  // A malformed code gets the same result as an unknown one, without a request.
  if (!INVITE_RE.test(code)) return { preview: null };
  // The two requests fail differently. If the list of groups fails, only the check for membership
  // is lost, but if the preview fails, the whole load does, and the user can retry.
  const [preview, own] = await Promise.all([
    previewInvite(code),
    isSignedIn ? groupApi.list().catch(() => undefined) : undefined,
  ]);
  // No id means that the user isn't known to be a member: signed out, not in the list, or the list
  // didn't load. The page then offers joining or signing in, unless the group is full.
  return { preview, joinedId: own?.groups.find(({ inviteCode }) => inviteCode === code)?.id };
}

export function JoinScreen() {
  // Codes are compared in upper case, so a link with a lower-case code works too.
  const code = String(useLocalSearchParams().code ?? '').toUpperCase();
  // The code and the user's id form the key of the invitation below. When either changes, for
  // example after signing in, it mounts afresh, and no preview, membership or error of the earlier
  // account remains.
  const { isLoaded, retry, user } = useAccount();
  return (
    <ScrollView contentContainerStyle={useContentPadding()}>
      {isLoaded ? (
        <Invitation key={`${code} ${user?.id}`} code={code} isSignedIn={user !== null} />
      ) : retry ? (
        <PendingCard failed onRetry={retry} />
      ) : (
        <Opening />
      )}
    </ScrollView>
  );
}

/**
 * Shown both while the account loads and while the invite does, so that the two waits look like
 * one.
 */
function Opening() {
  const { t } = useTranslation();
  return (
    <View style={styles.opening}>
      <Spinner />
      <CentredText>{t('social.join.loading')}</CentredText>
    </View>
  );
}

function Invitation({ code, isSignedIn }: { code: string; isSignedIn: boolean }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const invite = useLoad(() => loadInvite(code, isSignedIn));
  const [error, setError] = useState<string>();
  const [isJoining, run] = useBusy();
  const navigation = useNavigation();
  const goOn = useGoOn();
  const openGroup = (id: string) => goOn({ pathname: '/groups/[id]', params: { id } });

  // False until the preview has loaded, and for a code without a group, so such a code is never
  // kept.
  const waits = !isSignedIn && Boolean(invite.loaded?.preview);
  useEffect(() => {
    if (!waits) return;
    keepInvite(code);
    // The listener runs when this page is removed, not when another page opens on top of it.
    // Returning the result of addListener makes the effect unsubscribe when it is cleaned up.
    return navigation.addListener('beforeRemove', ({ data: { action } }) => {
      // Keeps the invite if the sign-in page comes next: a browser's history may open that by removing this
      // page.
      const next = action.type === 'RESET' ? findFocusedRoute(action.payload as NavigationState) : undefined;
      // Going back isn't a reset, so there is no next route, and the call without a code drops the
      // invite. A reset that ends on the sign-in page keeps it.
      if (next?.name !== 'sign-in') keepInvite();
    });
  }, [waits, code, navigation]);

  // Handles its own failures, so a failed join ends as a message or on the consent page. The old
  // message is cleared first, or it would still show during a new attempt.
  async function join() {
    setError(undefined);
    try {
      const { group } = await groupApi.join(code);
      refreshGroupFeedState(true);
      openGroup(group.id);
    } catch (failure) {
      // Missing consent isn't shown as an error. The consent page gets the code in its link, but
      // opens only if this page is still in front, because the user may have moved on during the
      // request.
      if (!needsConsent(failure)) setError(socialErrorText(failure));
      else if (navigation.isFocused()) router.navigate(consentHref(`join:${code}`));
    }
  }

  if (invite.error) return <PendingCard failed onRetry={invite.retry} />;
  if (!invite.loaded) return <Opening />;
  const { preview, joinedId } = invite.loaded;
  // A loaded invite without a preview means that no group has the code. That is final, unlike the
  // failure above, so there is no retry.
  if (!preview) return <GoneCard of="invite" />;

  const members = t('social.groups.members', { count: preview.memberCount });
  // The order of the choices at the bottom matters: membership is checked before fullness, so a
  // member can still open a full group. Fullness comes before the sign-in state, so nobody is sent
  // to sign in for a group without room.
  return (
    <Card style={styles.card}>
      {!joinedId && <CentredText variant="meta">{t('social.join.invitedTo')}</CentredText>}
      <View aria-hidden style={[styles.disc, { backgroundColor: colors.accentWash }]}>
        <Emoji emoji={preview.emoji ?? DEFAULT_GROUP_ICON} size={36} />
      </View>
      <CentredText variant="sectionTitle" color="text">
        {preview.name}
      </CentredText>
      {preview.description ? <CentredText>{preview.description}</CentredText> : null}
      <CentredText variant="meta">
        {preview.isPublic ? `${t('social.publicGroups.badge')} · ${members}` : members}
      </CentredText>
      {preview.isPublic && (
        <CentredText variant="meta" color="textTertiary">
          {t('social.publicGroups.joinNote')}
        </CentredText>
      )}
      <Live>{error && <CentredText color="danger">{error}</CentredText>}</Live>
      {joinedId ? (
        <>
          <CentredText>{t('social.join.alreadyIn')}</CentredText>
          <Button full label={t('social.join.openGroup')} onPress={() => openGroup(joinedId)} />
        </>
      ) : preview.full ? (
        <CentredText>{t('social.join.full')}</CentredText>
      ) : isSignedIn ? (
        <Button
          full
          label={t('social.join.joinNamed', { name: preview.name })}
          loading={isJoining}
          onPress={() => run(join)}
        />
      ) : (
        <Button
          full
          icon="login"
          label={t('social.join.signIn')}
          onPress={() => router.navigate('/sign-in')}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  opening: { marginTop: space.md },
  card: { gap: space.md, paddingVertical: space.xxl },
  disc: { width: 72, height: 72, borderRadius: radius.pill, alignSelf: 'center', justifyContent: 'center' },
});
