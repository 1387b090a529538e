/*
 * Draws the three optional strips above the message field: members to mention, the message being
 * replied to and the photos waiting to be sent. They hold no state of their own. Suggestions and
 * photos come from the composer as props and report back through callbacks, whereas the reply is
 * read from the visit's screen state and cancelled there.
 */
import { Image } from 'expo-image';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { Avatar } from '@/groups/Avatar';
import { Icon, Text, Touchable } from '@/ui';
import { lineOf, nameColor, senderName } from '../names';
import type { ChatProfile } from '../records';
import { CHAT_IMAGES_PER_SEND } from '../rules';
import { useIsBlocked, usePeople, useScreenState, type Visit } from '../screen/visit';
import type { useStagedPhotos } from './hooks';

interface SuggestionsProps {
  members: ChatProfile[];
  isPublic: boolean;
  onPick: (username: string) => void;
}

/**
 * Lists the members that match the mention being typed. `keyboardShouldPersistTaps` lets a tap
 * reach its row while the keyboard is up. Otherwise the first tap would merely close the keyboard.
 */
export function Suggestions({ members, isPublic, onPick }: SuggestionsProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <ScrollView
      role="menu"
      keyboardShouldPersistTaps="always"
      style={[styles.suggestions, { backgroundColor: colors.surface, borderBottomColor: colors.divider }]}
    >
      {members.map(({ profileId, username, displayName, avatarUrl, avatarEmoji }) => {
        const name = username ?? '';
        // In a public group the full name is withheld and only the username appears. Elsewhere it
        // forms a second line, unless it is blank or the same as the username.
        const fullName = isPublic ? undefined : displayName?.trim();
        return (
          <Touchable
            key={profileId}
            role="menuitem"
            aria-label={t('chat.a11y.mention', { name })}
            haptic="selection"
            dim={1}
            onPress={() => onPick(name)}
            style={styles.suggestion}
            pressedStyle={{ backgroundColor: colors.accentWash }}
          >
            <Avatar name={name} url={avatarUrl} emoji={avatarEmoji} size={28} />
            <View style={styles.texts}>
              <Text variant="bodySmStrong" numberOfLines={1}>
                {name}
              </Text>
              {fullName && fullName !== name ? (
                <Text variant="caption" color="textSecondary" numberOfLines={1}>
                  {fullName}
                </Text>
              ) : null}
            </View>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * Shows whom the next message answers. If that sender is blocked, the line with the message's
 * content is left out, but the name and the cancel button remain.
 */
export function ReplyPreview({ visit }: { visit: Visit }) {
  const { t } = useTranslation();
  const replyTo = useScreenState(visit, (state) => state.replyTo);
  const isBlocked = useIsBlocked(visit, replyTo);
  const people = usePeople(visit);
  // Has to come after the hooks above, because React requires the same hooks in each render, with
  // or without a reply.
  if (!replyTo) return null;
  // Colours both the bar at the start and the name, so the two match.
  const color = nameColor(replyTo.sender);
  return (
    <View style={[styles.reply, { borderStartColor: color }]}>
      <View style={styles.texts}>
        <Text variant="metaStrong" color={color} numberOfLines={1}>
          {t('chat.replyingTo', { name: senderName(people, replyTo.sender) })}
        </Text>
        {!isBlocked && (
          <Text variant="meta" color="textSecondary" numberOfLines={1}>
            {lineOf(replyTo, 'shown')}
          </Text>
        )}
      </View>
      <Touchable
        aria-label={t('chat.cancelReply')}
        hitSlop={12}
        onPress={() => visit.set({ replyTo: undefined })}
      >
        <Icon name="close" size={20} color="textSecondary" />
      </Touchable>
    </View>
  );
}

/**
 * Takes the whole result of `useStagedPhotos`, which the composer spreads into it. While `hasRoom`
 * is true a dashed tile for adding more follows the photos. That tile shows the spinner during
 * picking, since the composer's own button does so only while there are no photos.
 */
export function PhotoStrip({
  photos,
  setPhotos,
  isPicking,
  hasRoom,
  attach,
}: ReturnType<typeof useStagedPhotos>) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // A single photo gets no count. With a limit of 4, two photos would put "2/4 · " before the
  // caption.
  const count = photos.length > 1 ? `${photos.length}/${CHAT_IMAGES_PER_SEND} · ` : '';
  // Removing compares the photo objects themselves and not their addresses, so if one picture was
  // staged twice as separate objects, just the tapped one goes.
  return (
    <View>
      <ScrollView horizontal keyboardShouldPersistTaps="always" contentContainerStyle={styles.strip}>
        {photos.map((photo, index) => (
          <View key={index}>
            <Image source={photo.uri} style={styles.thumb} />
            <Touchable
              aria-label={t('chat.removePhoto')}
              hitSlop={8}
              onPress={() => setPhotos(photos.filter((other) => other !== photo))}
              style={styles.remove}
            >
              <Icon name="close" size={14} color="#fff" />
            </Touchable>
          </View>
        ))}
        {hasRoom && (
          <Touchable
            aria-label={t('chat.attachPhoto')}
            onPress={attach}
            style={[styles.thumb, styles.add, { borderColor: colors.textTertiary }]}
          >
            {isPicking ? (
              <ActivityIndicator color={colors.textSecondary} />
            ) : (
              <Icon name="plus" color="textSecondary" />
            )}
          </Touchable>
        )}
      </ScrollView>
      <Text variant="caption" color="textSecondary" style={styles.caption}>
        {count + t('chat.photoCaption')}
      </Text>
    </View>
  );
}

/**
 * `borderStart`, `paddingStart` and `end` follow the writing direction, so the reply's bar and the
 * remove button change sides in right-to-left languages. The remove button has a fixed dark
 * backing instead of a theme colour, because it lies on a photo.
 */
const styles = StyleSheet.create({
  suggestions: { maxHeight: 220, borderBottomWidth: stroke.hairline },
  suggestion: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: 48,
    paddingHorizontal: space.lg,
  },
  texts: { flex: 1 },
  reply: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    marginTop: space.sm,
    marginHorizontal: space.lg,
    paddingStart: space.sm,
    borderStartWidth: stroke.rail,
  },
  strip: { gap: space.sm, paddingHorizontal: space.md, paddingTop: space.sm },
  thumb: { width: 60, height: 60, borderRadius: radius.sm },
  remove: {
    position: 'absolute',
    top: 2,
    end: 2,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: 'rgba(0,0,0,0.65)',
  },
  add: { alignItems: 'center', justifyContent: 'center', borderWidth: stroke.thin, borderStyle: 'dashed' },
  caption: { paddingHorizontal: space.md, paddingTop: space.xs },
});
