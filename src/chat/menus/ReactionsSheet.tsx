/*
 * Lists a message's reactions in a bottom sheet, with one tab for all of them and one per emoji.
 * The reactions, grouped by emoji, are flattened once per render into `all`. Both the counts on
 * the tabs and the rows below come from filtering that list with `inTab`, so they can't disagree.
 * The selected tab is the only state kept here. Removing a reaction is left to the caller through
 * `onRemoveMine`, and only the viewer's own rows can trigger it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space } from '@/core/tokens';
import { Avatar, Emoji } from '@/groups/Avatar';
import { AppBottomSheet, DialogTitle, Text, Touchable } from '@/ui';
import { type People, senderName } from '../names';
import type { ChatReactions } from '../records';

interface ReactionsSheetProps {
  reactions: ChatReactions;
  initialEmoji: string;
  people: People;
  onRemoveMine: () => void;
  onClose: () => void;
}

/** Who reacted with what. */
export function ReactionsSheet({
  reactions,
  initialEmoji,
  people,
  onRemoveMine,
  onClose,
}: ReactionsSheetProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Null stands for the tab with all reactions. It is also the fallback if nobody has
  // `initialEmoji` on the message, as there would be no tab for it. Only the first render reads
  // this value.
  const [tab, setTab] = useState(initialEmoji in reactions ? initialEmoji : null);
  // One entry per pair of emoji and profile. While `meId` is undefined no entry counts as the
  // viewer's, so no row can be pressed.
  const all = Object.entries(reactions).flatMap(([emoji, ids]) =>
    ids.map((id) => ({ emoji, id, isMine: id === people.meId })),
  );
  const inTab = (emoji: string | null) => all.filter((one) => emoji === null || one.emoji === emoji);
  // Puts the viewer's own reaction first. The sort is stable, so the others keep their order, and
  // it works in place on the new array from `filter`, which leaves `all` untouched.
  const shown = inTab(tab).sort((a, b) => Number(b.isMine) - Number(a.isMine));

  return (
    <AppBottomSheet visible maxHeightRatio={0.7} onClose={onClose}>
      <DialogTitle>{t('chat.reactions')}</DialogTitle>
      <ScrollView
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
      >
        {[null, ...Object.keys(reactions)].map((emoji) => {
          const isOn = emoji === tab;
          return (
            <Touchable
              key={emoji ?? 'all'}
              role="tab"
              aria-selected={isOn}
              onPress={() => setTab(emoji)}
              style={[
                styles.tab,
                { backgroundColor: isOn ? withAlpha(colors.accent, 34 / 255) : colors.surfaceAlt },
              ]}
            >
              <Text variant="bodySmStrong" color={isOn ? 'accent' : 'text'}>
                {emoji ?? t('chat.reactionsAll')}
              </Text>
              <Text variant="metaStrong" color={isOn ? 'accent' : 'textSecondary'}>
                {inTab(emoji).length}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
      {shown.map(({ emoji, id, isMine }) => {
        const name = senderName(people, id);
        // May be undefined, for example for a deleted account. `senderName` then supplies a
        // replacement name, and the avatar gets neither a picture nor an emoji.
        const profile = people.profiles[id];
        return (
          <Touchable
            key={emoji + id}
            disabled={!isMine}
            aria-label={`${name}, ${emoji}${isMine ? `. ${t('chat.tapToRemove')}` : ''}`}
            onPress={onRemoveMine}
            style={styles.row}
          >
            <Avatar name={name} url={profile?.avatarUrl} emoji={profile?.avatarEmoji} size={40} />
            <View style={styles.texts}>
              <Text variant="bodyStrong" numberOfLines={1}>
                {name}
              </Text>
              {isMine && (
                <Text variant="caption" color="textSecondary">
                  {t('chat.tapToRemove')}
                </Text>
              )}
            </View>
            <Emoji emoji={emoji} size={22} />
          </Touchable>
        );
      })}
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({
  tabs: { gap: space.sm, paddingVertical: space.md },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs + 2,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: radius.pill,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md, paddingVertical: space.sm },
  texts: { flex: 1 },
});
