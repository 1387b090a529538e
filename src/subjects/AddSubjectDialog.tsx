import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { modal, space } from '@/core/tokens';
import { useSetting } from '@/timer/useSetting';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { AppModal, Button, DialogBody, DialogTitle, Icon, Input, SAVE_FAILED, Text } from '@/ui';
import { trimName } from '@/utils/names';
import { conflictingSubject, duplicateColorMessage, freeSubjectColors } from '@/utils/subjectColors';
import { ColorPickerSheet } from './ColorPickerSheet';
import { SubjectColorPicker } from './SubjectColorPicker';
import { SubjectSuggestionChips } from './SubjectSuggestionChips';
import { useSubjectLabel } from './useSubjectLabel';
import { useSubjectSuggestions } from './useSubjectSuggestions';

/** A subject as far as the student has entered it. */
export interface SubjectDraft {
  readonly name: string;
  /** '' for the colour of its place in the list. */
  readonly color: string;
  readonly error: string;
}

export const EMPTY_DRAFT: SubjectDraft = { name: '', color: '', error: '' };

interface AddSubjectDialogProps {
  visible: boolean;
  draft: SubjectDraft;
  onChange: (draft: SubjectDraft) => void;
  onClose: () => void;
}

export function AddSubjectDialog({ visible, draft, onChange, onClose }: AddSubjectDialogProps) {
  const { t } = useTranslation();
  const label = useSubjectLabel();
  const { suggestions, placeholder } = useSubjectSuggestions();
  const subjects = useSetting('subjects');
  const stored = useSetting('subject_colors');
  const addSubject = useStudyTimer((state) => state.addSubject);
  const [mixing, setMixing] = useState(false);

  const taken = new Set(subjects.flatMap((name) => [name, label(name)]).map((name) => name.toLowerCase()));
  const isTaken = (name: string) => taken.has(name.toLowerCase());
  const edit = (change: Partial<SubjectDraft>) => onChange({ ...draft, error: '', ...change });

  const add = async () => {
    const name = trimName(draft.name);
    if (!name) return;
    if (isTaken(name)) return edit({ error: t('home.subjectExists') });
    const rival = conflictingSubject(draft.color, stored, subjects);
    if (rival !== null) return edit({ error: duplicateColorMessage(label(rival)) });
    if (!(await addSubject(name, draft.color))) return edit({ error: t(SAVE_FAILED) });
    edit({ name: '' });
    onClose();
  };

  return (
    <>
      <AppModal visible={visible && !mixing} onClose={onClose} liftForKeyboard>
        <View style={styles.title}>
          <Icon name="book-plus" color="accent" />
          <DialogTitle style={styles.shrink}>{t('home.addSubject.title')}</DialogTitle>
        </View>
        <Input
          autoFocus
          aria-label={t('home.addSubject.title')}
          placeholder={placeholder}
          value={draft.name}
          onChangeText={(name) => edit({ name })}
          onSubmitEditing={add}
        />
        <DialogBody>
          <View style={styles.choices}>
            <SubjectSuggestionChips
              suggestions={suggestions.filter((name) => !isTaken(name))}
              onPick={(name) => edit({ name })}
            />
            <SubjectColorPicker
              options={freeSubjectColors(stored, subjects)}
              selected={draft.color}
              onSelect={(color) => edit({ color })}
              onCustomPress={() => setMixing(true)}
            />
          </View>
        </DialogBody>
        {draft.error ? (
          <Text variant="meta" color="danger" aria-live="polite" style={styles.error}>
            {draft.error}
          </Text>
        ) : null}
        <View style={styles.buttons}>
          <Button label={t('home.addSubject.cancel')} variant="secondary" onPress={onClose} share />
          <Button label={t('home.addSubject.add')} onPress={add} share />
        </View>
      </AppModal>
      <ColorPickerSheet
        visible={visible && mixing}
        initial={draft.color}
        title={t('home.addSubject.customColor')}
        onClose={() => setMixing(false)}
        onPick={(color) => {
          edit({ color });
          setMixing(false);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: space.sm, marginBottom: modal.titleGap },
  shrink: { flexShrink: 1 },
  choices: { gap: space.lg, marginTop: space.md },
  error: { marginBottom: modal.titleGap },
  buttons: { flexDirection: 'row', gap: modal.actionGap, marginTop: space.sm },
});
