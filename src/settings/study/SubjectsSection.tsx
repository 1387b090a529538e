/*
 * Draws one chip per subject, a pill that adds a subject and, once there are at least two, a pill
 * that leads to the page for rearranging them. A single `dialog` value decides which dialog is
 * mounted: a chip opens the edit dialog, and its remove action turns that value into the removal
 * dialog for the same subject. The section also writes: an effect stores a colour for subjects
 * that lack one, so just opening it can change the settings.
 */
import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { useSubjectColors } from '@/subjects/useSubjectColors';
import { useSubjectLabel } from '@/subjects/useSubjectLabel';
import { useSetting } from '@/timer/useSetting';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { Icon, SettingsSection, Text, Touchable } from '@/ui';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import { settingsStyles } from '../page/settingsStyles';
import { EditSubjectDialog, NewSubjectDialog, RemoveSubjectDialog } from './SubjectDialogs';
import { withMissingColors } from './subjectRules';

/**
 * One value for all three dialogs, so two can't be open at once. The edit and remove kinds can't
 * exist without the stored name of their subject, while adding has none yet.
 */
type Dialog = { kind: 'add' } | { kind: 'edit' | 'remove'; subject: string };

export function SubjectsSection() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const label = useSubjectLabel();
  const shownColors = useSubjectColors();
  const subjects = useSetting('subjects');
  const stored = useSetting('subject_colors');
  const saveSettings = useStudyTimer((state) => state.saveSettings);
  const [dialog, setDialog] = useState<Dialog>();
  // Lives here and not in the dialog, which is unmounted when it closes. Whatever name the add
  // dialog hands over on closing is what it gets back the next time it opens.
  const [newName, setNewName] = useState('');
  const close = () => setDialog(undefined);

  useEffect(() => {
    // The save changes `stored`, which runs this effect again. It ends there, because the result
    // is undefined once no colour is missing. With All, Physics and Art, and a colour only for
    // Physics, the first run adds one for Art and the second writes nothing.
    const subject_colors = withMissingColors(subjects, stored);
    if (subject_colors) void saveSettings({ subject_colors });
  }, [subjects, stored, saveSettings]);

  return (
    <SettingsSection title={t('settings.study.subjects')}>
      <View style={settingsStyles.subjectsContainer}>
        {subjects.map((subject, place) => {
          // A subject without a stored colour, or with an empty one, counts as uncoloured here
          // even if `shownColors` has something for it. Its chip then falls back to the theme's
          // border colour.
          const color = stored.get(subject) ? shownColors.get(subject) : undefined;
          return (
            <Touchable
              // The position is the key, so that a renamed subject's chip keeps the focus.
              key={place}
              aria-label={t('settings.study.editA11y', { name: label(subject) })}
              onPress={() => setDialog({ kind: 'edit', subject })}
              style={[settingsStyles.subjectChip, styles.chip, { borderColor: color ?? colors.border }]}
            >
              {/* Every subject but "All" gets a colour in a moment, so there is already space for its dot. */}
              {(color || subject !== DEFAULT_SUBJECT) && (
                <View style={[settingsStyles.subjectColorDot, { backgroundColor: color }]} />
              )}
              <Text variant="buttonSm" numberOfLines={1} style={styles.name}>
                {label(subject)}
              </Text>
              <Icon
                name="pencil-outline"
                size={14}
                color="textSecondary"
                style={settingsStyles.subjectChipEditButton}
              />
            </Touchable>
          );
        })}
        <Touchable
          onPress={() => setDialog({ kind: 'add' })}
          style={[settingsStyles.addSubjectPill, { borderColor: colors.accent }]}
        >
          <Text variant="buttonSm" color="accent">
            {t('settings.study.addSubject')}
          </Text>
        </Touchable>
        {subjects.length > 1 && (
          <Touchable
            onPress={() => router.navigate('/rearrange-subjects')}
            style={[settingsStyles.addSubjectPill, { borderColor: colors.textTertiary, gap: space.xs }]}
          >
            <Icon name="swap-vertical" size={16} color="textSecondary" />
            <Text variant="buttonSm" color="textSecondary">
              {t('settings.study.rearrange')}
            </Text>
          </Touchable>
        )}
      </View>
      <Text variant="meta" color="textSecondary" style={settingsStyles.helperTip}>
        {t('settings.study.subjectsTip')}
      </Text>

      {dialog?.kind === 'add' && (
        <NewSubjectDialog
          name={newName}
          onClose={(name) => {
            setNewName(name);
            close();
          }}
        />
      )}
      {dialog?.kind === 'edit' && (
        <EditSubjectDialog
          subject={dialog.subject}
          onRemove={() => setDialog({ ...dialog, kind: 'remove' })}
          onClose={close}
        />
      )}
      {dialog?.kind === 'remove' && <RemoveSubjectDialog subject={dialog.subject} onClose={close} />}
    </SettingsSection>
  );
}

/**
 * A chip is at most as wide as its container. In a full chip the name shrinks and is cut to one
 * line, so that the pencil keeps its size.
 */
const styles = StyleSheet.create({ chip: { maxWidth: '100%' }, name: { flexShrink: 1 } });
