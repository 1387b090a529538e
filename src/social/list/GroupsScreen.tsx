/*
 * Lists the user's private and public groups, public groups to discover, and the buttons for
 * creating and joining one. The state lives in a store from createGroupsList, which effects fill
 * from the cache, keep in step with chat changes and reload on focus if stale. Creating and
 * joining go through the consent page first when the store says that the user isn't ready. Section
 * draws each block of groups and leaves out empty ones.
 */
import { router, useIsFocused } from 'expo-router';
import { Fragment, type ReactNode, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { chatChanged } from '@/groups/groupCache';
import { NoticeCard } from '@/groups/NoticeCard';
import type { GroupSummary } from '@/groups/records';
import { Button, Divider, SettingsRow, SettingsSection } from '@/ui';
import { consentHref } from '../common/links';
import { PendingCard, RefreshFailed } from '../common/notices';
import { useLiveRefresh } from '../common/useLiveRefresh';
import { usePullToRefresh } from '../common/usePullToRefresh';

import { createGroupsList } from './groupsList';
import { DiscoverRow, GroupRow } from './rows';

interface GroupsScreenProps {
  userId: string;
  /** Whether the Friends tab shows this page, and not the leaderboard. */
  active: boolean;
  /** Opens the dialog for an invite code. */
  onJoin: () => void;
}

export function GroupsScreen({ userId, active, onJoin }: GroupsScreenProps) {
  const { t } = useTranslation();
  const padding = useContentPadding(space.md);
  const isFocused = useIsFocused();
  // One store per mount, which the effects below can depend on without running again at each
  // render.
  const [list] = useState(() => createGroupsList(userId));
  // Missing groups mean that nothing has loaded yet, whereas an empty array means that the user
  // has no groups. The screen shows a pending card for the first and an invitation to begin for
  // the second.
  const { groups, discover = [], ready, failed = false } = useStore(list.state);
  const refreshControl = usePullToRefresh(() => list.load(true));

  // "void" drops the promise, since React expects an effect to return a cleanup function or
  // nothing.
  useEffect(() => void list.showCached(), [list]);
  // Returns the result of subscribe to React as the cleanup, so the listener doesn't outlive the
  // screen.
  useEffect(() => chatChanged.subscribe(list.changeChat), [list]);
  useEffect(() => {
    if (isFocused) void list.loadIfStale();
  }, [list, isFocused]);
  // Counts are refreshed live just while this page is the one shown and there is at least one
  // group to count for.
  useLiveRefresh(list.refreshCounts, active && Boolean(groups?.length));

  // Compared with false exactly: while ready is still undefined, the user goes straight on and
  // isn't sent to the consent page.
  const create = () => router.navigate(ready === false ? consentHref('create') : '/groups/new');
  const join = () => (ready === false ? router.navigate(consentHref('join')) : onJoin());
  // Empty until the groups load, which hides both sections of own groups but lets the discover
  // section show.
  const own = groups ?? [];

  // Own groups are split by isPublic, and those the user is already in are left out of the
  // suggestions. With own groups a and b and suggestions b and c, only c appears under discover.
  return (
    <ScrollView contentContainerStyle={[padding, styles.page]} refreshControl={refreshControl}>
      {failed && groups && <RefreshFailed onRetry={list.load} />}
      {!groups && <PendingCard failed={failed} onRetry={() => list.load(true)} />}
      {groups?.length === 0 && (
        <NoticeCard
          emoji="🤝"
          emojiSize={44}
          title={t('social.groups.emptyTitle')}
          message={t('social.groups.emptyBody')}
        />
      )}
      <Section
        title={t('social.groups.yourGroups')}
        groups={own.filter(({ isPublic }) => !isPublic)}
        Row={GroupRow}
      />
      <Section
        title={t('social.publicGroups.joined')}
        groups={own.filter(({ isPublic }) => isPublic)}
        Row={GroupRow}
      />
      <View style={styles.buttons}>
        <Button full icon="plus" label={t('social.groups.create')} onPress={create} />
        <Button
          full
          variant="secondary"
          icon="ticket-outline"
          label={t('social.groups.join')}
          onPress={join}
        />
      </View>
      <Section
        title={t('social.publicGroups.discover')}
        groups={discover.filter(({ id }) => !own.some((group) => group.id === id))}
        Row={DiscoverRow}
      />
      <SettingsSection first variant="rows" title={t('social.groups.more')}>
        <SettingsRow
          icon="shield-account-outline"
          label={t('social.groups.privacyRow')}
          sublabel={t('social.groups.privacyRowSub')}
          onPress={() => router.navigate('/groups/privacy')}
        />
      </SettingsSection>
    </ScrollView>
  );
}

interface SectionProps {
  title: string;
  groups: GroupSummary[];
  /**
   * Capitalised because JSX treats a lower-case name as a built-in element and not as a component
   * passed in.
   */
  Row: (props: { group: GroupSummary }) => ReactNode;
}

/**
 * An empty list renders nothing, so no title stands alone. Dividers go before each row but the
 * first: three groups get two.
 */
const Section = ({ title, groups, Row }: SectionProps) =>
  groups.length > 0 && (
    <SettingsSection first variant="rows" title={title}>
      {groups.map((group, index) => (
        <Fragment key={group.id}>
          {index > 0 && <Divider inset="text" />}
          <Row group={group} />
        </Fragment>
      ))}
    </SettingsSection>
  );

const styles = StyleSheet.create({ page: { gap: space.lg }, buttons: { gap: space.sm } });
