/*
 * Draws the two kinds of row for lists of groups: one for a group that opens its page, and one for
 * a public group with a button for joining. Both take a `GroupSummary`, share the icon and the
 * styles, and keep no state, so a new summary from the list is all that updates them. Texts are
 * built before the JSX because the same strings serve the screen and the screen reader.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, row, size, space } from '@/core/tokens';
import { Emoji } from '@/groups/Avatar';
import type { GroupChatState, GroupSummary } from '@/groups/records';
import { Button, Icon, Text, Touchable } from '@/ui';
import { groupHref } from '../common/links';
import { LiveDot } from '../common/notices';
import { DEFAULT_GROUP_ICON } from '../edit/groupIcons';

const ICON_SIZE = 44;
const MAX_BADGE = 99;

function GroupIcon({ emoji }: Pick<GroupSummary, 'emoji'>) {
  const { colors } = useTheme();
  return (
    <View aria-hidden style={[styles.icon, { backgroundColor: colors.accentWash }]}>
      <Emoji emoji={emoji ?? DEFAULT_GROUP_ICON} size={22} />
    </View>
  );
}

/**
 * `mutedUntil` is a time in milliseconds, and a missing one counts as 0, so the chat isn't muted.
 * The clock is read while rendering: a mute that runs out changes the badge's colour only at the
 * next render.
 */
const isMuted = ({ mutedUntil }: GroupChatState) => (mutedUntil ?? 0) > Date.now();

function UnreadBadge({ chat }: { chat: GroupChatState }) {
  const { colors } = useTheme();
  const muted = isMuted(chat);
  return (
    <View style={[styles.badge, { backgroundColor: muted ? colors.surfaceAlt : colors.accent }]}>
      <Text variant="buttonSm" color={muted ? 'textSecondary' : 'onAccent'} style={styles.count}>
        {chat.unread < MAX_BADGE ? chat.unread : `${MAX_BADGE}+`}
      </Text>
    </View>
  );
}

/**
 * The whole row is one button, so its label and hint must carry what the children show. With 3
 * unread messages the label is the name plus the translated count, and with 0 it is the name alone
 * and the badge is left out. A group without `chat` counts as having 0.
 */
export function GroupRow({ group }: { group: GroupSummary }) {
  const { t } = useTranslation();
  const { name, memberCount, studyingNow, chat } = group;
  const unread = chat?.unread ?? 0;
  const members = t('social.groups.members', { count: memberCount });
  // The separator belongs to this part, so that with nobody studying the line ends after the
  // members.
  const studying = studyingNow > 0 ? ` · ${t('social.groups.studyingNow', { count: studyingNow })}` : '';
  return (
    <Touchable
      dim={0.6}
      aria-label={unread > 0 ? `${name}, ${t('chat.openUnread', { count: unread })}` : name}
      accessibilityHint={members + studying}
      onPress={() => router.navigate(groupHref(group.id))}
      style={[styles.row, styles.middle]}
    >
      <GroupIcon emoji={group.emoji} />
      <View style={styles.texts}>
        <Text variant="bodyStrong" numberOfLines={1}>
          {name}
        </Text>
        <Text variant="meta" color="textSecondary">
          {members + studying}
        </Text>
      </View>
      {studyingNow > 0 && <LiveDot />}
      {chat && unread > 0 && <UnreadBadge chat={chat} />}
    </Touchable>
  );
}

/**
 * Only the button reacts here, unlike in `GroupRow`. The name carries the spoken summary for the
 * row, which is why the line with the numbers is hidden from screen readers: otherwise they would
 * be read twice. A full group, say 20 of 20 members, stays listed with its button disabled.
 */
export function DiscoverRow({ group }: { group: GroupSummary }) {
  const { t } = useTranslation();
  const { name, description, memberCount, studyingNow } = group;
  const members = t('social.groups.members', { count: memberCount });
  // Is `false` when nobody studies, which `filter(Boolean)` drops from the label and which hides
  // the dot and the text below.
  const studying = studyingNow > 0 && t('social.publicGroups.studying', { count: studyingNow });
  return (
    <View style={styles.row}>
      <GroupIcon emoji={group.emoji} />
      <View style={styles.texts}>
        <View style={[styles.line, styles.firstLine]}>
          <Text
            variant="bodyStrong"
            numberOfLines={1}
            role="group"
            aria-label={[name, members, studying].filter(Boolean).join(', ')}
            style={styles.name}
          >
            {name}
          </Text>
          <Button
            variant="outline"
            size="sm"
            label={t('social.publicGroups.join')}
            accessibilityLabel={t('social.join.joinNamed', { name })}
            disabled={memberCount >= group.maxMembers}
            onPress={() => router.navigate(`/join/${group.inviteCode}`)}
          />
        </View>
        {description ? (
          <Text variant="meta" color="textSecondary" numberOfLines={2}>
            {description}
          </Text>
        ) : null}
        <View aria-hidden style={styles.line}>
          <Icon name="account-multiple-outline" size={15} color="textTertiary" />
          <Text variant="meta" color="textTertiary">
            {members}
          </Text>
          {studying && <LiveDot />}
          {studying && (
            <Text variant="meta" color="success">
              {studying}
            </Text>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * `middle` is separate from `row` because a description can make a `DiscoverRow` taller, and its
 * icon should then stay at the top. `firstLine` is as high as the icon, so that the name is
 * centred beside it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: row.gap,
    paddingVertical: row.paddingVertical,
    paddingStart: space.md,
    paddingEnd: row.paddingHorizontal,
    outlineOffset: -3,
  },
  middle: { alignItems: 'center' },
  icon: { width: ICON_SIZE, height: ICON_SIZE, borderRadius: radius.md, justifyContent: 'center' },
  texts: { flex: 1, gap: row.metaMarginTop },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.xs + 2 },
  firstLine: { minHeight: ICON_SIZE },
  name: { flex: 1 },
  badge: {
    height: 20,
    minWidth: 20,
    paddingHorizontal: space.xs + 2,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { fontSize: size.xs },
});
