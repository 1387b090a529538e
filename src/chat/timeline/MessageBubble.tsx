/*
 * Draws one message or album and turns its gestures into calls on the visit. Everything starts
 * from `pieces`: their pending entries give one `status` for the whole bubble, which decides, with
 * the message's state and the blocked senders, what is shown and allowed. `tap`, `hold` and the
 * swipe act on these flags, and `actions` offers `hold` and `reply` as named actions with keys.
 * Results come back through the selector hooks, which re-render the bubble.
 */
import { type ComponentProps, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { Avatar } from '@/groups/Avatar';
import { actionProps, type ControlAction } from '@/platform/control';
import { impactAsync, Pressable, Text, useTimeFormat } from '@/ui';
import { lineOf, nameColor, senderName } from '../names';
import { HOLD_MS } from '../photos/ChatPhoto';
import { type ChatMessage, MessageState } from '../records';
import { useIsBlocked, usePeople, useScreenState, type Visit } from '../screen/visit';
import { Photos, Quote, ReactionChips, TextLine } from './BubbleParts';
import { type MessageRow, piecesOf, reactionsOf } from './rows';
import { SwipeToReply } from './SwipeToReply';

const DOUBLE_TAP_MS = 300;
const AVATAR = 28;
/**
 * 28 plus a gap of 6 makes 34. The column is kept where no avatar is drawn, so bubbles stay
 * aligned, and the chips are indented by the same width.
 */
const AVATAR_COLUMN = AVATAR + 6;

/**
 * Undefined lets a normal message show its own content. The other states replace it with a text.
 */
const PLACEHOLDERS = {
  [MessageState.normal]: undefined,
  [MessageState.deleted]: 'chat.deleted',
  [MessageState.hidden]: 'chat.hidden',
  [MessageState.removed]: 'chat.removed',
} as const;

interface MessageBubbleProps extends Pick<MessageRow, 'm' | 'pending' | 'album' | 'first'> {
  visit: Visit;
}

// A component of its own: React Compiler skips components that call a plain function, such as `actionProps`,
// with a function that reads a ref.
const Body = ({ actions, ...props }: ComponentProps<typeof Pressable> & { actions: ControlAction[] }) => (
  <Pressable {...props} {...(actions.length > 0 && actionProps(actions))} />
);

/** One message, or one album, with its gestures. */
export function MessageBubble({ visit, m, pending, album, first }: MessageBubbleProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { formatTime } = useTimeFormat();
  const people = usePeople(visit);
  const pieces = piecesOf({ m, pending, album });
  const isBlocked = useIsBlocked(visit, m);
  const isSelected = useScreenState(visit, (state) => state.selection?.m.seq === m.seq);
  // Looks at each piece, because a quote may point to any photo of an album. The selection above
  // is recognised by its first message alone.
  const isHighlighted = useScreenState(visit, (state) => pieces.some((one) => one.m.seq === state.highlight));
  const bubble = useRef<View>(null);
  // Kept in a ref, because the time of a tap must outlast a render without causing one.
  const tappedAt = useRef(0);

  const unsent = pieces.flatMap((piece) => piece.pending ?? []);
  const failed = unsent.filter(({ status }) => status === 'failed');
  // One failure outweighs the rest: an album with two pending pieces, one of them failed, is
  // 'failed'. It is 'sent' only when no piece is pending.
  const status = failed.length > 0 ? 'failed' : unsent.length > 0 ? 'sending' : 'sent';
  // A pending message counts as the user's own even while `meId` is unknown.
  const isMine = m.sender === people.meId || pending !== undefined;
  const isNormal = m.state === MessageState.normal;
  const isHidden = isNormal && isBlocked;
  // Selecting, replying, swiping and hearts all need a message that is normal and has no pending
  // piece.
  const hasActions = isNormal && status === 'sent';
  const placeholderKey = isHidden ? 'chat.blockedMessage' : PLACEHOLDERS[m.state];
  const placeholder = placeholderKey && t(placeholderKey);
  const profile = people.profiles[m.sender];
  const name = senderName(people, m.sender);
  const time = formatTime(m.createdAt);
  // The highlight's tint is too pale for the light text of the user's own bubbles.
  const onAccent = isMine && !isHighlighted;
  const mentionsMe = people.meId !== undefined && m.mentions.includes(people.meId);
  const reply = () => visit.reply(m);

  // On a failed bubble, a long press discards each failed piece and stops, since `hasActions` is
  // then false. On a sent one, it selects the whole bubble.
  function hold(): void {
    for (const { clientId } of failed) visit.room.discard(clientId);
    if (!hasActions) return;
    impactAsync('light');
    // The rectangle arrives in a callback, so the selection is set only after measuring, together
    // with its position.
    bubble.current?.measureInWindow((x, y, width, height) =>
      visit.set({ selection: { m, pieces, rect: { x, y, width, height } }, open: undefined }),
    );
  }

  function tap(): void {
    if (isHidden) visit.reveal(m.seq);
    for (const { clientId } of failed) visit.room.retry(clientId);
    // A tap that reveals a hidden message returns here, so it doesn't count as the first half of a
    // double tap.
    if (!hasActions || isHidden) return;
    const isDouble = Date.now() - tappedAt.current < DOUBLE_TAP_MS;
    // Zero starts over: of taps at 0, 200 and 350 ms, the second is a double, and the third begins
    // a new pair instead of joining the second.
    tappedAt.current = isDouble ? 0 : Date.now();
    if (isDouble) visit.addHeart(m);
  }

  // On a failed bubble, a tap on a photo retries like a tap elsewhere. Otherwise the viewer gets
  // that photo's own message.
  const openPhoto = (uri: string, photo: ChatMessage) =>
    status === 'failed' ? tap() : visit.set({ viewer: { uri, m: photo } });

  // Passes on all pieces, because the chips show the reactions of the whole album.
  function showReactions(emoji: string): void {
    Keyboard.dismiss();
    visit.set({ sheet: { m, pieces, emoji } });
  }

  const side = isMine ? styles.mine : undefined;
  const look = {
    backgroundColor: isHighlighted ? colors.accentTint : isMine ? colors.accent : colors.surface,
    borderColor: mentionsMe ? colors.accentBorder : colors.divider,
    borderWidth: isMine ? 0 : stroke.thin,
    opacity: status === 'sending' ? 0.75 : 1,
  };
  // The placeholder replaces the content here too, so a screen reader doesn't read out a hidden
  // message.
  const said = [isMine ? t('chat.a11y.you') : name, placeholder ?? lineOf(m, 'said'), time];
  if (status !== 'sent') said.push(t(`chat.a11y.${status}`));
  // A failed bubble reuses `hold`, which discards it. While sending, the list is empty and `Body`
  // adds no action props.
  const actions = hasActions
    ? [
        { name: 'options', label: t('chat.moreActions'), key: 'ArrowLeft', run: hold },
        { name: 'reply', label: t('chat.reply'), key: 'ArrowRight', run: reply },
      ]
    : status === 'failed'
      ? [{ name: 'discard', label: t('chat.deleteShort'), key: 'Delete', run: hold }]
      : [];

  return (
    <View style={first && styles.first}>
      <View style={[styles.outer, isSelected && { backgroundColor: colors.accentWash }]}>
        <SwipeToReply enabled={hasActions} onReply={reply} style={[styles.row, side]}>
          {!isMine && (
            <View style={styles.avatar}>
              {first && (
                <Avatar name={name} url={profile?.avatarUrl} emoji={profile?.avatarEmoji} size={AVATAR} />
              )}
            </View>
          )}
          <Body
            ref={bubble}
            role="article"
            aria-label={said.join(', ')}
            accessibilityHint={hasActions ? t('chat.a11y.hint') : undefined}
            actions={actions}
            onPress={tap}
            onLongPress={hold}
            delayLongPress={HOLD_MS}
            style={[styles.bubble, look, first && (isMine ? styles.firstMine : styles.firstOther)]}
          >
            {first && !isMine && (
              <Text variant="metaStrong" color={nameColor(m.sender)} numberOfLines={1} style={styles.name}>
                {name}
              </Text>
            )}
            {isNormal && m.reply && (
              <Quote visit={visit} reply={m.reply} people={people} onAccent={onAccent} />
            )}
            {!placeholder && m.image && (
              <Photos
                groupId={visit.room.groupId}
                pieces={pieces}
                autoLoad={isMine}
                onOpen={openPhoto}
                onLongPress={hold}
              />
            )}
            <TextLine
              m={m}
              placeholder={placeholder}
              people={people}
              time={time}
              status={isMine ? status : undefined}
              onAccent={onAccent}
            />
          </Body>
        </SwipeToReply>
        {isNormal && (
          <ReactionChips
            reactions={reactionsOf(pieces)}
            meId={people.meId}
            onPress={showReactions}
            style={side ?? styles.indented}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  first: { paddingTop: space.md },
  outer: { paddingHorizontal: space.md, paddingVertical: 3, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  mine: { justifyContent: 'flex-end' },
  indented: { paddingStart: AVATAR_COLUMN },
  avatar: { width: AVATAR_COLUMN },
  bubble: {
    maxWidth: '80%',
    paddingHorizontal: space.md,
    paddingVertical: 6,
    borderRadius: radius.lg,
    cursor: 'auto',
  },
  firstMine: { borderTopEndRadius: radius.chip },
  firstOther: { borderTopStartRadius: radius.chip },
  name: { marginBottom: 2 },
});
