/*
 * Lays out the members tab of a group: the invite card, the list of members, and the buttons for
 * the group itself. What the viewer may do depends on the role in the group's summary. Apart from
 * editing, which opens another page, the presses here only open a dialog through the shared
 * actions, and the work starts when that dialog is confirmed.
 */
import { StyleSheet, View } from 'react-native';
import { isolated, useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { Avatar } from '@/groups/Avatar';
import { personName } from '@/groups/people';
import type { GroupMember, GroupSummary } from '@/groups/records';
import { canManage } from '@/groups/rules';
import { Button, Icon, ListRow, SettingsSection } from '@/ui';
import { openEditGroup } from '../common/links';
import { InviteCard } from './InviteCard';
import type { GroupActions } from './useGroupActions';

/**
 * Used for both the avatar's size and the divider's inset. Keep them equal, or the dividers no
 * longer line up with the avatars.
 */
const AVATAR = 36;

interface MembersTabProps {
  group: GroupSummary;
  members: readonly GroupMember[];
  actions: GroupActions;
}

export function MembersTab({ group, members, actions }: MembersTabProps) {
  const { t } = useTranslation();
  // Resetting the invite and deleting the group are offered to the owner alone. Editing follows
  // canManage instead, and leaving is offered whatever the role.
  const isOwner = group.role === 'owner';
  return (
    <View style={styles.blocks}>
      <InviteCard group={group}>
        {isOwner && (
          <Button
            variant="secondary"
            size="sm"
            icon="refresh"
            label={t('social.group.inviteReset')}
            onPress={() => actions.ask({ kind: 'reset' })}
          />
        )}
      </InviteCard>
      <SettingsSection first variant="rows" title={t('social.groups.members', { count: members.length })}>
        {members.map((member, index) => {
          // The viewer's own row has neither a menu icon nor a press handler, so the viewer can't
          // be the target of a member action from here. The subtitle drops its empty parts before
          // joining them: an ordinary member without a username gets an empty one, while an admin
          // with both names gets the display name, a dot and the role.
          const { isMe, role } = member;
          const name = personName(member);
          return (
            <ListRow
              key={member.profileId}
              title={isMe ? `${isolated(name)} · ${t('social.group.you')}` : name}
              subtitle={[
                member.username && member.displayName,
                role !== 'member' && t(`social.group.${role}`),
              ]
                .filter(Boolean)
                .join(' · ')}
              leading={<Avatar name={name} url={member.avatarUrl} emoji={member.avatarEmoji} size={AVATAR} />}
              trailing={isMe ? null : <Icon name="dots-horizontal" size={20} color="textTertiary" />}
              onPress={isMe ? undefined : () => actions.choose(member)}
              divider={index < members.length - 1}
              dividerInset={AVATAR}
            />
          );
        })}
      </SettingsSection>
      <View style={styles.buttons}>
        {canManage(group.role) && (
          <Button
            variant="secondary"
            icon="pencil-outline"
            label={t('social.group.edit')}
            onPress={() => openEditGroup(group.id)}
          />
        )}
        <Button
          variant="secondary"
          icon="logout"
          label={t('social.group.leave')}
          onPress={() => actions.ask({ kind: 'leave' })}
        />
        {isOwner && (
          <Button
            variant="destructive"
            icon="delete-outline"
            label={t('social.group.delete')}
            onPress={() => actions.ask({ kind: 'delete' })}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: space.lg },
  buttons: { gap: space.sm },
});
