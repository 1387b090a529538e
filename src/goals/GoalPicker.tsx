/*
 * Offers two ways to set the same goal, a slider and chips, and keeps no value of its own: both
 * report to `onChange`, and the parent passes the new hours back. The chips count in minutes, so
 * 1.5 hours goes in as 90, and a tap on 120 comes out as 2 hours.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { modal } from '@/core/tokens';
import { DurationPresetChips, Text } from '@/ui';
import { GOAL_MAX, GOAL_MIN } from '@/utils/goal';
import { GoalSlider } from './GoalSlider';

/**
 * In minutes, from 1 to 10 hours.
 */
const PRESETS = [60, 120, 240, 360, 480, 600];

interface GoalPickerProps {
  hours: number;
  onChange: (hours: number) => void;
}

/** Chooses a daily goal, with a slider or from common values. */
export function GoalPicker({ hours, onChange }: GoalPickerProps) {
  const { t } = useTranslation();
  return (
    <>
      <GoalSlider value={hours} onValueChange={onChange} />
      <Text variant="sectionLabel" color="textSecondary" style={styles.label}>
        {t('home.goalModal.quickPick')}
      </Text>
      <DurationPresetChips
        minutes={Math.round(hours * 60)}
        onChange={(minutes) => onChange(minutes / 60)}
        presets={PRESETS}
        minMinutes={GOAL_MIN * 60}
        maxMinutes={GOAL_MAX * 60}
      />
    </>
  );
}

const styles = StyleSheet.create({
  label: { marginTop: modal.bodyGap, marginBottom: modal.titleGap },
});
