/*
 * Lets the user set the daily goal and the study days. With custom goals for single days it shows
 * their summary and the ways to edit or drop them; otherwise it shows one goal with a slider, a
 * dialog for typing and a link to the goals per day. The single goal comes from the caller as
 * `goal`, while the schedule and the study days are read from the settings here. The study days
 * are shown in both cases.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { GoalSlider } from '@/goals/GoalSlider';
import { PerDayGoalLink } from '@/goals/PerDayGoalLink';
import { StudyDaysSetting } from '@/goals/StudyDaysSetting';
import { widgetBridge } from '@/modules/marlevo-widget';
import { useEditedSetting, useSave } from '@/timer/saving';
import { useSetting } from '@/timer/useSetting';
import { Button, RichText, SettingsSection, Text } from '@/ui';
import { formatGoal, GOAL_BY_DAY_NONE, goalScheduleSummary, hasCustomGoals } from '@/utils/goal';
import { GoalDialog } from './GoalDialog';
import type { ShownGoal } from './useShownGoal';

/**
 * Needs nothing from the component, so both views share this one function.
 */
const editEachDay = () => router.navigate('/daily-goals');

/**
 * The slider, the typing dialog, the summary and the study days all take their hours from `goal`,
 * so none of them works with a number of its own.
 */
export function GoalSection({ goal }: { goal: ShownGoal }) {
  const { t, richText } = useTranslation();
  const save = useSave();
  // Decides which of the two views is rendered, and is passed on to the summary and the study
  // days.
  const schedule = useSetting('goal_by_day');
  const [studyDays, setStudyDays] = useEditedSetting('study_days');
  // The typing dialog is mounted only while this is true, so it starts from the present goal at
  // each opening instead of from text typed earlier.
  const [typing, setTyping] = useState(false);

  // Stores the value that stands for no goals per day and leaves the single goal untouched. The
  // widgets are asked to update only if the save succeeded, since otherwise there is nothing new
  // for them to show.
  async function dropSchedule() {
    if (await save({ goal_by_day: GOAL_BY_DAY_NONE })) widgetBridge.requestWidgetUpdate();
  }

  return (
    <SettingsSection title={t('settings.study.dailyGoal')}>
      {hasCustomGoals(schedule) ? (
        <View style={styles.schedule}>
          <Text variant="bodyStrong">{t('home.goalSchedule.active')}</Text>
          <Text variant="meta" color="textSecondary">
            {goalScheduleSummary(goal.hours, schedule, studyDays)}
          </Text>
          <View style={styles.buttons}>
            <Button
              size="sm"
              variant="secondary"
              icon="calendar-edit"
              label={t('home.goalSchedule.editEachDay')}
              onPress={editEachDay}
            />
            <Button
              size="sm"
              variant="ghost"
              label={t('home.goalSchedule.useOneGoal')}
              onPress={dropSchedule}
            />
          </View>
        </View>
      ) : (
        <>
          <View style={styles.goalRow}>
            <RichText
              variant="statSm"
              pieces={richText('settings.study.goalPerDay', { goal: formatGoal(goal.hours) })}
              marked={{ variant: 'bodySm', color: 'textSecondary' }}
            />
            <Button
              size="sm"
              variant="ghost"
              icon="pencil-outline"
              label={t('settings.study.edit')}
              onPress={() => setTyping(true)}
            />
          </View>
          <GoalSlider value={goal.hours} onValueChange={goal.slide} />
          <View style={styles.link}>
            <PerDayGoalLink
              onPress={async () => {
                // The page of daily goals opens only after `settle` has completed, so the order of
                // these two lines matters. If `settle` rejects, the navigation does not happen.
                await goal.settle();
                editEachDay();
              }}
            />
          </View>
        </>
      )}
      <StudyDaysSetting
        studyDays={studyDays}
        onChange={setStudyDays}
        goalHours={goal.hours}
        goalByDay={schedule}
      />
      {typing && <GoalDialog hours={goal.hours} onSave={goal.save} onClose={() => setTyping(false)} />}
    </SettingsSection>
  );
}

const styles = StyleSheet.create({
  schedule: { gap: space.xs },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm, marginVertical: space.sm },
  goalRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  link: { marginTop: space.sm },
});
