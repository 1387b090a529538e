/*
 * Takes a daily goal as typed text, checks it, and closes only after it was stored. The text and
 * its error share one state, so a failed check shows its message beside the unchanged text, and
 * the next typing removes it. The save button and the keyboard's submit key run the same handler.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { modal, space } from '@/core/tokens';
import { AppModal, Button, DialogTitle, Icon, Input, Text } from '@/ui';
import { formatGoal, GOAL_MAX, GOAL_MIN, GOAL_STEP } from '@/utils/goal';
import { readGoal } from './typedGoal';

interface GoalDialogProps {
  hours: number;
  /** Resolves to whether the goal was stored. */
  onSave: (hours: number) => Promise<boolean>;
  /**
   * Called on cancelling and after a successful save, so it does not tell the caller which of the
   * two happened.
   */
  onClose: () => void;
}

/** A dialog to type the daily goal. Mounted anew whenever it opens. */
export function GoalDialog({ hours, onSave, onClose }: GoalDialogProps) {
  const { t } = useTranslation();
  // Kept as text because a half-typed number such as '2.' must stay as it is until it is
  // submitted. A goal of 2.5 starts as '2.5', and `hours` is not read again after mounting.
  const [{ text, error }, setField] = useState({ text: String(hours), error: '' });

  // `readGoal` gives either an error or the hours, told apart by the `error` key, so a rejected
  // entry does not reach `onSave`. When `onSave` resolves to false, the dialog stays open with the
  // typed text, ready for another try.
  async function handleSaveCustomGoal() {
    const goal = readGoal(text);
    if ('error' in goal) setField({ text, error: `⚠️ ${goal.error}` });
    else if (await onSave(goal.hours)) onClose();
  }

  return (
    <AppModal visible onClose={onClose} liftForKeyboard cardStyle={styles.card}>
      <View style={styles.titleRow}>
        <Icon name="pencil" color="accent" />
        <DialogTitle style={styles.title}>{t('settings.study.editGoalTitle')}</DialogTitle>
      </View>
      <Text variant="bodySm" color="textSecondary">
        {t('settings.study.goalRangeHint', { min: formatGoal(GOAL_MIN), max: GOAL_MAX, step: GOAL_STEP })}
      </Text>
      <Input
        autoFocus
        selectTextOnFocus
        inputMode="decimal"
        aria-label={t('settings.study.editGoalTitle')}
        placeholder={t('settings.study.goalPlaceholder')}
        value={text}
        error={error}
        invalidColor="#EF4444"
        onChangeText={(typed) => setField({ text: typed, error: '' })}
        onSubmitEditing={handleSaveCustomGoal}
      />
      <View style={styles.buttons}>
        <Button variant="secondary" label={t('settings.shared.cancel')} onPress={onClose} share />
        <Button label={t('settings.study.save')} onPress={handleSaveCustomGoal} share />
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  card: { gap: modal.titleGap },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flex: 1 },
  buttons: { flexDirection: 'row', gap: modal.actionGap, marginTop: space.sm },
});
