/*
 * Builds the menu from the user's role and shows the invite code with it. Copying the code,
 * reading about the group and leaving are there for every role, editing needs `canManage`, and
 * resetting the invite or deleting the group is for the owner. Leaving, resetting and deleting
 * only pass a `Confirmation` to `onAsk`, so nothing happens to the group from the tap alone.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import type { GroupSummary } from '@/groups/records';
import { canManage } from '@/groups/rules';
import { HeaderMenu, type HeaderMenuItem } from '@/ui';
import { openEditGroup } from '../common/links';
import { CodeText } from './InviteCard';
import { copyCode } from './invites';
import type { Confirmation } from './useGroupActions';

interface GroupMenuProps {
  group: GroupSummary;
  onClose: () => void;
  onAbout: () => void;
  onAsk: (confirmation: Confirmation) => void;
}

/** The menu of a public group, with the actions that a private group has in its members tab. */
export function GroupMenu({ group, onClose, onAbout, onAsk }: GroupMenuProps) {
  const { t } = useTranslation();
  const isOwner = group.role === 'owner';
  // An item that the role doesn't get becomes `false` and keeps its place, so the order is the
  // same for all roles. For someone who can't manage the group, three of the six entries are
  // `false`.
  const items: (HeaderMenuItem | false)[] = [
    { icon: 'content-copy', label: t('social.group.copyCode'), onPress: () => copyCode(group.inviteCode) },
    { icon: 'information-outline', label: t('social.group.about'), startsGroup: true, onPress: onAbout },
    canManage(group.role) && {
      icon: 'pencil-outline',
      label: t('social.group.edit'),
      onPress: () => openEditGroup(group.id),
    },
    isOwner && {
      icon: 'refresh',
      label: t('social.group.inviteReset'),
      onPress: () => onAsk({ kind: 'reset' }),
    },
    {
      icon: 'logout',
      label: t('social.group.leave'),
      startsGroup: true,
      onPress: () => onAsk({ kind: 'leave' }),
    },
    isOwner && {
      icon: 'delete-outline',
      label: t('social.group.delete'),
      destructive: true,
      onPress: () => onAsk({ kind: 'delete' }),
    },
  ];
  return (
    <HeaderMenu visible items={items} onClose={onClose} gap={space.xs}>
      <View style={styles.code}>
        <CodeText code={group.inviteCode} />
      </View>
    </HeaderMenu>
  );
}

const styles = StyleSheet.create({ code: { paddingHorizontal: space.lg, paddingVertical: space.sm } });
