/*
 * Draws the parts from which a message bubble is put together: the quoted message, the photos, the
 * text with its time and status, and the reaction chips. They keep no state of their own. In the
 * quote and the text line, colours follow `onAccent` and names come from `people`, both passed
 * down by the bubble. Taps on photos and chips leave through callbacks, whereas the quote works on
 * the visit directly, to reveal a blocked message and to announce which one was pressed.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { font, radius, size, space, stroke, typeface } from '@/core/tokens';
import { Emoji } from '@/groups/Avatar';
import { hairOfRoom } from '@/platform/hairOfRoom';
import { Icon, Text, Touchable } from '@/ui';
import { markMentions, splitMentions } from '../mentions';
import { lineOf, nameColor, type People, senderName } from '../names';
import { ChatPhoto } from '../photos/ChatPhoto';
import { ALBUM, albumTile, photoBox } from '../photos/measures';
import { type ChatMessage, type ChatReactions, MessageState } from '../records';
import { useIsBlocked, type Visit } from '../screen/visit';
import type { ChatAlbumPiece } from './rows';

interface Inked {
  people: People;
  /** The bubble is filled with the accent colour. */
  onAccent: boolean;
}

interface QuoteProps extends Inked {
  visit: Visit;
  reply: NonNullable<ChatMessage['reply']>;
}

export function Quote({ visit, reply, people, onAccent }: QuoteProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const name = senderName(people, reply.sender);
  const ink = onAccent ? colors.onAccent : nameColor(reply.sender);
  const backgroundColor = onAccent ? 'rgba(255,255,255,0.18)' : colors.surfaceAlt;
  // Takes the sender and `seq` from the quoted message, so the quote and the original are hidden
  // by the same rule, and a tap that reveals one uncovers both.
  const isBlocked = useIsBlocked(visit, reply);
  const shown = isBlocked ? t('chat.blockedMessage') : lineOf(reply, 'shown');
  // A withdrawn message is quoted as deleted whatever its exact state, and this wins over the
  // blocked text. `shown` is then not displayed.
  const quoted = reply.state === MessageState.normal ? shown : t('chat.deleted');
  function press(): void {
    // Without the check, each press would add the `seq` to `revealed` again. The signal is emitted
    // in both cases.
    if (isBlocked) visit.reveal(reply.seq);
    visit.quotePressed.emit(reply.seq);
  }
  return (
    <Touchable
      aria-label={t('chat.a11y.quote', { name })}
      accessibilityHint={quoted}
      onPress={press}
      style={[styles.quote, { backgroundColor, borderStartColor: ink }]}
    >
      <Text variant="metaStrong" color={ink} numberOfLines={1}>
        {name}
      </Text>
      <Text variant="meta" color={onAccent ? 'onAccent' : 'textSecondary'} numberOfLines={2}>
        {quoted}
      </Text>
    </Touchable>
  );
}

interface PhotosProps extends Pick<ComponentProps<typeof ChatPhoto>, 'groupId' | 'autoLoad' | 'onLongPress'> {
  pieces: ChatAlbumPiece[];
  /**
   * Receives the message of the pressed photo, not the album's first, so the viewer can tell which
   * one is open.
   */
  onOpen: (uri: string, m: ChatMessage) => void;
}

/** A single photo, or an album's grid. */
export function Photos({ pieces, onOpen, ...shared }: PhotosProps) {
  // With three pieces, the tiles are `albumTile(0, 3)` to `albumTile(2, 3)`. A single photo is
  // sized from its own width and height instead. A piece without an image draws nothing, yet still
  // counts in the index and the total.
  const isAlbum = pieces.length > 1;
  return (
    <View style={[styles.photos, isAlbum && styles.grid]}>
      {pieces.map(
        ({ m, pending }, index) =>
          m.image && (
            <ChatPhoto
              key={m.clientId}
              {...shared}
              image={m.image}
              localUri={pending?.image?.uri}
              style={
                isAlbum
                  ? [albumTile(index, pieces.length), styles.tile]
                  : [photoBox(m.image.w, m.image.h), styles.single]
              }
              onOpen={(uri) => onOpen(uri, m)}
            />
          ),
      )}
    </View>
  );
}

interface TextLineProps extends Inked {
  m: ChatMessage;
  /** Shown instead of the text. */
  placeholder?: string;
  time: string;
  /** Only set for the user's own messages. */
  status?: 'sending' | 'failed' | 'sent';
}

/**
 * The placeholder is tested before the text, so the text of a withheld message isn't rendered.
 * With neither, as for a photo without a caption, only the time and status remain.
 */
export function TextLine({ m, placeholder, people, time, status, onAccent }: TextLineProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const muted = onAccent ? 'onAccent' : 'textTertiary';
  const usernameOf = (id = '') => people.profiles[id]?.username;
  // The empty array makes `flatMap` drop ids without a known username: of two mentioned ids with
  // one profile loaded, one name remains.
  const mentioned = m.mentions.flatMap((id) => usernameOf(id) ?? []);
  // Marks only mentions of the user. On an accent fill it is false, which counts as no style. The
  // comparison below runs only for a found mention, so an own username that isn't known yet can't
  // match.
  const tint = !onAccent && { backgroundColor: colors.accentTint };
  return (
    <View style={styles.textLine}>
      {placeholder ? (
        <Text color={muted} style={[styles.text, styles.placeholder]}>
          {placeholder}
        </Text>
      ) : m.text ? (
        <Text color={onAccent ? 'onAccent' : 'text'} style={styles.text}>
          {splitMentions(markMentions(m.text), mentioned).map(({ text, mention }, index) =>
            mention ? (
              <Text
                key={index}
                color={onAccent ? 'onAccent' : 'accent'}
                style={[styles.strong, mention === usernameOf(people.meId) && tint]}
              >
                {text}
              </Text>
            ) : (
              text
            ),
          )}
        </Text>
      ) : null}
      <View style={styles.stamp}>
        <Text variant="caption" color={muted} style={styles.time}>
          {time}
        </Text>
        {status === 'sent' && <Icon name="check" size={12} color={muted} />}
        {status === 'sending' && (
          <View role="img" aria-label={t('chat.a11y.sending')}>
            <Icon name="clock-outline" size={12} color={muted} />
          </View>
        )}
        {status === 'failed' && (
          <View role="img" aria-label={t('chat.a11y.failed')}>
            <Icon name="alert-circle" size={13} color={onAccent ? 'onAccent' : 'danger'} />
          </View>
        )}
      </View>
    </View>
  );
}

interface ReactionChipsProps {
  /**
   * Maps each emoji to the ids of the profiles that chose it.
   */
  reactions: ChatReactions;
  meId: string | undefined;
  onPress: (emoji: string) => void;
  style: StyleProp<ViewStyle>;
}

export function ReactionChips({ reactions, meId = '', onPress, style }: ReactionChipsProps) {
  const { t } = useTranslation();
  const entries = Object.entries(reactions);
  // Returning early also spares the bubble the top margin of an empty row.
  if (entries.length === 0) return null;
  return (
    <View style={[styles.chips, style]}>
      {entries.map(([emoji, ids]) => {
        // Two ids, one of them the user's, give a selected chip with a bold 2 in the accent
        // colour. A single id shows the emoji alone, though the label still gets the count.
        const isOwn = ids.includes(meId);
        return (
          <Touchable
            key={emoji}
            aria-label={t('chat.a11y.reaction', { emoji, count: ids.length })}
            accessibilityHint={t('chat.a11y.showReactions')}
            aria-selected={isOwn}
            onPress={() => onPress(emoji)}
            style={styles.chip}
          >
            <Emoji emoji={emoji} size={15} />
            {ids.length > 1 && (
              <Text
                variant="caption"
                color={isOwn ? 'accent' : 'textSecondary'}
                style={isOwn && styles.strong}
              >
                {ids.length}
              </Text>
            )}
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * `textLine` wraps and `stamp` has an automatic start margin, so the time sits at the end of a
 * short text's line and moves below a long one.
 */
const styles = StyleSheet.create({
  quote: {
    marginBottom: space.xs,
    paddingHorizontal: space.sm,
    paddingVertical: space.xs,
    borderRadius: radius.sm,
    borderStartWidth: stroke.rail,
  },
  photos: { marginBottom: space.xs },
  grid: { width: ALBUM.width, maxWidth: '100%', flexDirection: 'row', flexWrap: 'wrap', gap: ALBUM.gap },
  tile: { borderRadius: radius.sm },
  single: { borderRadius: radius.md, maxWidth: '100%' },
  textLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end' },
  // Aligned by the writing direction of the message, not by that of the app's language.
  text: { flexShrink: 1, maxWidth: '100%', textAlign: 'auto', userSelect: 'none' },
  placeholder: { fontStyle: 'italic' },
  strong: typeface(font.semibold),
  stamp: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    marginStart: 'auto',
    ...hairOfRoom,
    paddingStart: space.sm,
    paddingBottom: 1,
  },
  time: { fontSize: size.xs, opacity: 0.85, userSelect: 'none' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs, marginTop: 2 },
  chip: { flexDirection: 'row', alignItems: 'center', gap: 2, padding: 3, borderRadius: radius.pill },
});
