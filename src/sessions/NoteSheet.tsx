import { useState } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { clamp } from '@/core/numbers';
import { MAX_FONT_SCALE, space, useText } from '@/core/tokens';
import { useWindowSize } from '@/platform/windowSize';
import { MAX_NOTE_LENGTH } from '@/store/notes';
import { useSubjectLabel } from '@/subjects/useSubjectLabel';
import { AppPickerDialog, Button, Input, Text } from '@/ui';

const COUNTED_FROM = MAX_NOTE_LENGTH - 100;
const MIN_HEIGHT = 112;

interface NoteFormProps {
  /** The session's note. */
  initialValue?: string | null;
  /** A changed text that couldn't be saved. The student continues with it instead of the stored note. */
  draft?: string | null;
  subject?: string;
  /** Receives the trimmed text, or null for none. The caller hides the sheet. */
  onSave: (note: string | null) => void | Promise<void>;
}

interface NoteSheetProps extends NoteFormProps {
  visible: boolean;
  onClose: () => void;
}

/** The dialog in which a session's note is written, changed or removed. */
export function NoteSheet({ visible, onClose, ...form }: NoteSheetProps) {
  const { t } = useTranslation();
  return (
    <AppPickerDialog
      visible={visible}
      onClose={onClose}
      title={t(form.initialValue ? 'sessions.note.editTitle' : 'sessions.note.addTitle')}
      liftForKeyboard
    >
      <NoteForm {...form} />
    </AppPickerDialog>
  );
}

function NoteForm({ initialValue, draft, subject, onSave }: NoteFormProps) {
  const { t } = useTranslation();
  const { bodySm } = useText();
  const label = useSubjectLabel();
  const { height } = useWindowSize();
  // Without a `draft`, the field follows the stored note, which sync may change, until the student types.
  const [typed, setTyped] = useState(draft);
  const text = typed ?? initialValue ?? '';
  const [saving, setSaving] = useState(false);

  const trimmed = text.trim();
  async function save() {
    setSaving(true);
    await Promise.resolve(onSave(trimmed || null)).catch(() => {});
    setSaving(false);
  }

  return (
    <View>
      {subject !== undefined && (
        <Text variant="caption" color="textSecondary" numberOfLines={1} style={styles.subject}>
          {label(subject)}
        </Text>
      )}
      <Input
        multiline
        autoFocus
        value={text}
        onChangeText={setTyped}
        maxLength={MAX_NOTE_LENGTH}
        placeholder={t('sessions.note.placeholder')}
        accessibilityLabel={t('sessions.note.label')}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        style={[
          bodySm,
          GROWING,
          styles.text,
          { maxHeight: clamp(Math.round(height * 0.52) - 192, MIN_HEIGHT, 240) },
        ]}
      />
      <View style={styles.counter}>
        {text.length >= COUNTED_FROM && (
          <Text variant="caption" color={text.length >= MAX_NOTE_LENGTH ? 'warning' : 'textSecondary'}>
            {t('sessions.note.counter', { length: text.length, max: MAX_NOTE_LENGTH })}
          </Text>
        )}
      </View>
      <Button
        full
        label={t(trimmed || !initialValue ? 'sessions.note.save' : 'sessions.note.remove')}
        disabled={trimmed === (initialValue ?? '').trim()}
        loading={saving}
        onPress={save}
      />
    </View>
  );
}

// On a phone, the field grows with its text by itself. In browsers, it needs this style.
const GROWING = { fieldSizing: 'content' } as TextStyle;

const styles = StyleSheet.create({
  subject: { marginBottom: space.sm },
  text: { minHeight: MIN_HEIGHT, textAlignVertical: 'top' },
  counter: { minHeight: 18, alignItems: 'flex-end', marginTop: space.xs, marginBottom: space.sm },
});
