import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { modal, space } from '@/core/tokens';
import {
  AppModal,
  Button,
  DialogBody,
  DialogTitle,
  type GlyphName,
  Icon,
  Input,
  Live,
  Text,
  usePresses,
} from '@/ui';
import { MAX_SUBJECT_LENGTH } from '@/utils/names';
import { ColorPickerSheet } from './ColorPickerSheet';
import { SubjectColorPicker } from './SubjectColorPicker';
import { SubjectSuggestionChips } from './SubjectSuggestionChips';

/** What the student has entered for a subject so far. */
export interface SubjectDraft {
  readonly name: string;
  /** '' for the colour that follows from its position in the list. */
  readonly color: string;
  readonly error: string;
}

interface SubjectDialogProps {
  visible: boolean;
  icon: GlyphName;
  texts: Record<'title' | 'placeholder' | 'cancel' | 'confirm' | 'customColor', string> & { note?: string };
  /** A control at the end of the title row. */
  action?: ReactNode;
  draft: SubjectDraft;
  suggestions?: readonly string[];
  /** The colours to choose from. */
  colors: readonly string[];
  onChange: (change: Partial<SubjectDraft>) => void;
  onConfirm: () => void;
  onClose: () => void;
}

/** The dialog for a subject's name and colour. It is hidden while the user mixes a custom colour. */
export function SubjectDialog(props: SubjectDialogProps) {
  const {
    visible,
    icon,
    texts,
    action,
    draft,
    suggestions = [],
    colors,
    onChange,
    onConfirm,
    onClose,
  } = props;
  const { t } = useTranslation();
  const [mixing, setMixing] = useState(false);
  // Enter in the field and the button count as one control, so that nothing is confirmed twice.
  const carryOut = usePresses();
  const confirm = () => carryOut(onConfirm);
  const excess = draft.name.length - MAX_SUBJECT_LENGTH;
  const error = draft.error || (excess > 0 ? t('chat.tooLong', { count: excess }) : '');
  return (
    <>
      <AppModal visible={visible && !mixing} onClose={onClose} liftForKeyboard>
        <View style={styles.titleRow}>
          <Icon name={icon} color="accent" />
          <DialogTitle style={styles.title}>{texts.title}</DialogTitle>
          {action}
        </View>
        {texts.note ? (
          <Text variant="meta" color="textSecondary" style={styles.line}>
            {texts.note}
          </Text>
        ) : null}
        <Input
          autoFocus
          aria-label={texts.title}
          placeholder={texts.placeholder}
          value={draft.name}
          // A name from an older version may be longer, and can then only be shortened.
          maxLength={Math.max(draft.name.length, MAX_SUBJECT_LENGTH)}
          onChangeText={(name) => onChange({ name })}
          onSubmitEditing={confirm}
        />
        <DialogBody>
          <View style={styles.choices}>
            <SubjectSuggestionChips suggestions={suggestions} onPick={(name) => onChange({ name })} />
            <SubjectColorPicker
              options={colors}
              selected={draft.color}
              onSelect={(color) => onChange({ color })}
              onCustomPress={() => setMixing(true)}
            />
          </View>
        </DialogBody>
        <Live style={styles.line}>
          {error ? (
            <Text variant="meta" color="danger">
              {error}
            </Text>
          ) : null}
        </Live>
        <View style={styles.buttons}>
          <Button label={texts.cancel} variant="secondary" onPress={onClose} share />
          <Button label={texts.confirm} onPress={confirm} share />
        </View>
      </AppModal>
      <ColorPickerSheet
        visible={visible && mixing}
        initial={draft.color}
        title={texts.customColor}
        onClose={() => setMixing(false)}
        onPick={(color) => {
          onChange({ color });
          setMixing(false);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: space.sm, marginBottom: modal.titleGap },
  title: { flex: 1 },
  line: { marginBottom: modal.titleGap },
  choices: { gap: space.lg, marginTop: space.md },
  buttons: { flexDirection: 'row', gap: modal.actionGap, marginTop: space.sm },
});
