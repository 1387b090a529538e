/*
 * Lets the user write a message, attach photos, mention members and send it all through the visit.
 * Text, cursor and photos are local state, whereas the reply and the slow-mode limit live in the
 * visit's screen state. Every change of text, photos or reply is copied to a map outside the
 * component, from which the next mount restores the draft. Sending hands the draft to the visit,
 * and the bar is emptied when the visit announces that it was sent.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, TextInput, View } from 'react-native';
import { forEachScope } from '@/core/accountScope';
import { rtlSign } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { MAX_FONT_SCALE, radius, space, stroke, useText } from '@/core/tokens';
import { growingField, isSendKey } from '@/platform/control';
import { writeIn } from '@/platform/keyboardTracking';
import { textStart } from '@/platform/textStart';
import { Icon, Text, Touchable } from '@/ui';
import { insertMention, type MentionEdit, mentionAtCursor, removeWholeMention } from '../mentions';
import { CHAT_MAX_PRIVATE, textLength } from '../rules';
import type { Draft } from '../screen/state';
import { useScreenState, useView, type Visit } from '../screen/visit';
import { PhotoStrip, ReplyPreview, Suggestions } from './ComposerParts';
import { useCountdown, useMentionSuggestions, useStagedPhotos } from './hooks';

/** The unsent text, photos and reply of each group's chat, until the student signs out. */
const drafts = new Map<string, Draft>();
// The map outlives the component, so closing the account scope has to empty it. Otherwise the next
// user would find the former one's drafts.
forEachScope((scope) => scope.onClose(() => drafts.clear()));

/** The input bar. It keeps the draft in its own state, so typing re-renders nothing else. */
export function Composer({ visit }: { visit: Visit }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const textStyles = useText();
  const field = useRef<TextInput>(null);
  const maxLength = useView(visit, (view) => view.me?.maxLength ?? CHAT_MAX_PRIVATE);
  const imagesAllowed = useView(visit, (view) => view.me?.imagesAllowed);
  const isPublic = useView(visit, (view) => view.me?.isPublic ?? false);
  const countdown = useCountdown(useScreenState(visit, (state) => state.slowUntil));
  // Read once, at mount, because the effect below soon overwrites the entry with what the bar
  // currently holds.
  const [left] = useState(() => drafts.get(visit.room.groupId));
  const staged = useStagedPhotos(visit, left?.photos);
  const { photos, isPicking } = staged;

  const [text, setText] = useState(left?.text ?? '');
  const replyTo = useScreenState(visit, (state) => state.replyTo);
  // `void` is needed because `Map.set` returns the map, and React accepts only a function or
  // undefined from an effect.
  useEffect(
    () => void drafts.set(visit.room.groupId, { text, photos, replyTo }),
    [visit, text, photos, replyTo],
  );
  // Puts the draft's reply back into the screen state, which doesn't keep it between visits by
  // itself. Without a stored draft this clears the reply.
  useEffect(() => visit.set({ replyTo: left?.replyTo }), [visit, left]);
  const [cursor, setCursor] = useState(0);
  // Sets the field's cursor after the app itself has edited the text, until the field reports a change.
  const [forced, setForced] = useState<{ start: number; end: number }>();
  // Usernames chosen from the suggestions, in lower case. `type` passes them on, so that deleting
  // can treat those mentions as a unit.
  const [picked, setPicked] = useState<ReadonlySet<string>>(new Set());
  // Worked out anew on each render from text and cursor. Without a token the query is undefined.
  const token = mentionAtCursor(text, cursor);
  const suggestions = useMentionSuggestions(visit.room, token?.query);

  // An effect event, so the subscription below lasts as long as the visit and still reaches the
  // current `staged`.
  const clear = useEffectEvent(() => {
    setText('');
    setCursor(0);
    setForced(undefined);
    setPicked(new Set());
    staged.setPhotos([]);
  });
  // The field is emptied here and not in `send`, so the text stays in place until the visit
  // reports the message as sent.
  useEffect(() => visit.sent.subscribe(() => clear()), [visit]);
  useEffect(() => visit.replyChosen.subscribe(() => writeIn(field.current)), [visit]);

  // Sets `cursor` as well as `forced`, so that the mention lookup in the next render already fits
  // the new text and doesn't wait for the field's selection event.
  function applyEdit(edit: MentionEdit): void {
    setText(edit.text);
    setCursor(edit.cursor);
    setForced({ start: edit.cursor, end: edit.cursor });
  }

  function type(next: string): void {
    // Must compare with `text` as it was before this change. If the edit removes a whole mention,
    // `applyEdit` runs last and its text replaces `next`, as React keeps the last value set in a
    // batch.
    const edit = removeWholeMention(text, next, picked);
    setText(next);
    setForced(undefined);
    if (edit) applyEdit(edit);
  }

  function mention(username: string): void {
    if (!token) return;
    setPicked(new Set([...picked, username.toLowerCase()]));
    // Replaces the stretch from the token's start to the cursor, so the part of the name already
    // typed isn't doubled.
    applyEdit(insertMention(text, token.start, cursor, username));
    field.current?.focus();
  }

  // Negative or 0 while the text fits. With a limit of 1000, a text of length 1003 gives 3, which
  // reddens the border and appears in the hint, while one of exactly 1000 can be sent.
  const excess = textLength(text) - maxLength;
  // Blank text doesn't count as content, but photos alone do. During slow mode nothing can be sent
  // until the countdown reaches 0.
  const canSend = (text.trim() !== '' || photos.length > 0) && excess <= 0 && countdown === 0;

  function send(): void {
    // Focus the field for the next message, also after a second tap, which sends nothing. Sending only photos
    // doesn't open the keyboard.
    if (photos.length === 0 || text) field.current?.focus();
    // The button is just marked `aria-disabled` and still takes taps, and the send key calls this
    // function too, so the check has to be here.
    if (!canSend) return;
    visit.send({ text, photos });
  }

  return (
    <View style={[styles.bar, { borderTopColor: colors.divider }]}>
      {suggestions.length > 0 && <Suggestions members={suggestions} isPublic={isPublic} onPick={mention} />}
      <ReplyPreview visit={visit} />
      {photos.length > 0 && <PhotoStrip {...staged} />}
      <View style={styles.row}>
        <View
          style={[
            styles.box,
            { backgroundColor: colors.surface, borderColor: excess > 0 ? colors.danger : colors.border },
          ]}
        >
          <TextInput
            ref={field}
            multiline
            value={text}
            selection={forced}
            onChangeText={type}
            onKeyPress={(event) => {
              if (!isSendKey(event)) return;
              // Keeps the key from also adding a line break to the text.
              event.preventDefault();
              send();
            }}
            onSelectionChange={({ nativeEvent }) => {
              setCursor(nativeEvent.selection.end);
              // Gives the cursor back to the user. A selection left in place would hold it at the
              // spot of the last edit.
              setForced(undefined);
            }}
            placeholder={t('chat.placeholder')}
            aria-label={t('chat.placeholder')}
            placeholderTextColor={colors.textTertiary}
            cursorColor={colors.accent}
            selectionColor={colors.accentBorder}
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            style={[textStyles.body, !text && textStart, growingField, styles.field, { color: colors.text }]}
          />
          {imagesAllowed && (
            <Touchable
              aria-label={t('chat.attachPhoto')}
              onPress={staged.attach}
              style={[styles.attach, isPicking && styles.dimmed]}
            >
              {isPicking && photos.length === 0 ? (
                <ActivityIndicator color={colors.textSecondary} />
              ) : (
                <Icon name="image-outline" color="textSecondary" />
              )}
            </Touchable>
          )}
        </View>
        <Touchable
          aria-label={countdown > 0 ? t('chat.slowModeWait', { count: countdown }) : t('chat.send')}
          aria-disabled={!canSend}
          haptic={canSend && 'light'}
          dim={1}
          onPress={send}
          style={[styles.send, { backgroundColor: canSend ? colors.accent : colors.surfaceAlt }]}
          pressedStyle={canSend && { backgroundColor: colors.accentPressed }}
        >
          {countdown > 0 ? (
            <Text variant="bodySmStrong" color="textSecondary">
              {countdown}
            </Text>
          ) : (
            <Icon
              name="send"
              size={20}
              color={canSend ? 'onAccent' : 'textTertiary'}
              style={{ transform: [{ scaleX: rtlSign() }] }}
            />
          )}
        </Touchable>
      </View>
      {(excess > 0 || countdown > 0) && (
        <Text variant="caption" color={excess > 0 ? 'danger' : 'textSecondary'} style={styles.hint}>
          {excess > 0 ? t('chat.tooLong', { count: excess }) : t('chat.slowMode', { count: countdown })}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderTopWidth: stroke.hairline },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: space.sm,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
  },
  box: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', borderRadius: 22, borderWidth: stroke.thin },
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: 42,
    maxHeight: 120,
    paddingHorizontal: space.lg,
    paddingVertical: 10,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  attach: {
    width: 44,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
  dimmed: { opacity: 0.5 },
  send: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill },
  hint: { paddingHorizontal: space.lg, paddingBottom: space.sm },
});
