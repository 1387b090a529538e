/*
 * Puts the group's title and buttons into the navigator's header and draws what those buttons
 * open. A public group gets a menu, whose about item replaces it with a dialog, while a private
 * group gets an edit button if the user's role allows managing it. Steps that need a confirmation
 * aren't handled here but go to the caller through `onAsk`. The chat button depends on
 * `chatEnabled` in the loaded detail.
 */
import { Stack } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openChat, prepareChat } from '@/chat/entry';
import { chatTitle } from '@/chat/names';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space } from '@/core/tokens';
import { Emoji } from '@/groups/Avatar';
import { CentredText } from '@/groups/NoticeCard';
import type { GroupDetail } from '@/groups/records';
import { canManage } from '@/groups/rules';
import {
  AppDialogHeader,
  AppModal,
  Button,
  type GlyphName,
  Icon,
  Touchable,
  type TouchableProps,
} from '@/ui';
import { openEditGroup } from '../common/links';
import { DEFAULT_GROUP_ICON } from '../edit/groupIcons';
import { GroupMenu } from './GroupMenu';
import { shareInvite } from './invites';
import type { Confirmation } from './useGroupActions';

interface GroupHeaderProps {
  /**
   * Supplies the group as well as the chat's state, so both the title and the unread dot follow a
   * change of the detail.
   */
  detail: GroupDetail;
  /**
   * Called just before the chat opens, so that the caller can clear the unread count.
   */
  onChatOpened: () => void;
  /**
   * Used by the menu of a public group only.
   */
  onAsk: (confirmation: Confirmation) => void;
}

/** The page's title and buttons and, for a public group, its menu and the dialog about the group. */
export function GroupHeader({ detail, onChatOpened, onAsk }: GroupHeaderProps) {
  const { t } = useTranslation();
  // A missing count is taken as zero, which gives the plain label and no dot.
  const { group, chatEnabled, chatUnread = 0 } = detail;
  // One value for both, so the menu and the dialog can't be open together, and undefined means
  // that neither is.
  const [shown, setShown] = useState<'menu' | 'about'>();
  const close = () => setShown(undefined);

  // Prepares the chat before the button is pressed. The effect depends on the id and not on the
  // group object, so a refresh that brings a new object for the same group doesn't prepare it
  // again.
  useEffect(() => {
    if (chatEnabled) void prepareChat(group.id);
  }, [chatEnabled, group.id]);

  const buttons = (
    <View style={styles.buttons}>
      {chatEnabled && (
        <HeaderButton
          icon="chat-outline"
          label={chatUnread > 0 ? t('chat.openUnread', { count: chatUnread }) : t('chat.open')}
          hasDot={chatUnread > 0}
          onPress={() => {
            // The unread count is cleared first, so the dot doesn't have to wait for the next
            // refresh of the page.
            onChatOpened();
            openChat(group);
          }}
        />
      )}
      <HeaderButton
        icon="account-plus-outline"
        label={t('social.group.inviteTitle')}
        onPress={() => shareInvite(group)}
      />
      {group.isPublic ? (
        <HeaderButton
          icon="dots-vertical"
          label={t('social.group.more')}
          haptic="selection"
          onPress={() => setShown('menu')}
        />
      ) : (
        canManage(group.role) && (
          <HeaderButton
            icon="pencil-outline"
            label={t('social.group.edit')}
            onPress={() => openEditGroup(group.id)}
          />
        )
      )}
    </View>
  );

  // The options belong to the screen and not to this component, so another `Stack.Screen` has to
  // replace them when the group is no longer shown.
  return (
    <>
      <Stack.Screen options={{ title: chatTitle(group), headerRight: () => buttons }} />
      {shown === 'menu' && (
        <GroupMenu group={group} onClose={close} onAbout={() => setShown('about')} onAsk={onAsk} />
      )}
      <AppModal visible={shown === 'about'} onClose={close}>
        <AppDialogHeader
          glyph={<Emoji emoji={group.emoji ?? DEFAULT_GROUP_ICON} size={28} />}
          title={group.name}
          message={group.description ?? undefined}
        />
        <CentredText style={styles.note}>{t('social.publicGroups.liveNote')}</CentredText>
        <Button full variant="secondary" label={t('misc.close')} onPress={close} />
      </AppModal>
    </>
  );
}

interface HeaderButtonProps extends Pick<TouchableProps, 'haptic' | 'onPress'> {
  icon: GlyphName;
  label: string;
  /**
   * The dot has no text for screen readers, so `label` has to mention what it stands for, as the
   * chat button does with its count.
   */
  hasDot?: boolean;
}

/**
 * `press` carries `haptic` and `onPress` on to the `Touchable`. The icon is 22 wide and `hitSlop`
 * adds 10 on each side, so touches count across 42.
 */
function HeaderButton({ icon, label, hasDot, ...press }: HeaderButtonProps) {
  const { colors } = useTheme();
  return (
    <Touchable hitSlop={10} aria-label={label} {...press}>
      <Icon name={icon} size={22} />
      {hasDot && <View style={[styles.dot, { backgroundColor: colors.accent }]} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: space.xl },
  dot: { position: 'absolute', top: -1, end: -1, width: 9, height: 9, borderRadius: radius.pill },
  note: { marginTop: space.md, marginBottom: space.lg },
});
