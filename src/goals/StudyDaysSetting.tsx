/*
 * Shows the study days as a summary that unfolds into a row of pills, with the weekly total below.
 * It stores no choice itself: a tapped pill produces a new mask for `onChange`, and summary, pills
 * and total change once the parent passes that mask back in. Goals per weekday are only read here,
 * to work out the total and to choose its wording.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { weekStartsOn } from '@/core/locale';
import { useTheme } from '@/core/theme';
import { radius, space } from '@/core/tokens';
import { Disclosure, Text, WeekdayPills } from '@/ui';
import {
  formatGoal,
  hasCustomGoals,
  normalizeStudyDays,
  type StudyDaysMask,
  studyDaysPerWeek,
  studyDaysSummary,
  toggleStudyDay,
  weeklyGoalHours,
} from '@/utils/goal';

interface StudyDaysSettingProps {
  studyDays: StudyDaysMask;
  /**
   * Receives the complete new mask, not just the day that was tapped.
   */
  onChange: (studyDays: StudyDaysMask) => void;
  /**
   * The goal that all study days share. It is shown only while `goalByDay` holds no goals of its
   * own.
   */
  goalHours: number;
  /** The value of the setting `goal_by_day`: '' if every day has the same goal. */
  goalByDay: string;
}

/** Folds open to choose the days of the week on which the goal counts. */
export function StudyDaysSetting({ studyDays, onChange, goalHours, goalByDay }: StudyDaysSettingProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Kept from the first render, so the pills can't change their order while the setting is on
  // screen.
  const [startsOn] = useState(weekStartsOn);
  const summary = studyDaysSummary(studyDays);
  // Needs both kinds of goal, because `goalByDay` may be empty. With custom goals the text below
  // gives just this total, since no single goal per day could be named. Otherwise it also gives
  // the goal and the number of days.
  const weekly = formatGoal(weeklyGoalHours(goalHours, studyDays, goalByDay));
  return (
    <Disclosure
      icon="calendar-week"
      label={t('settings.studyDays.title')}
      summary={summary}
      accessibilityLabel={t('settings.studyDays.a11y', { summary })}
    >
      <View style={[styles.body, { backgroundColor: colors.surfaceAlt }]}>
        <Text variant="caption" color="textSecondary">
          {t('settings.studyDays.hint')}
        </Text>
        <WeekdayPills
          mask={normalizeStudyDays(studyDays)}
          startsOn={startsOn}
          onToggle={(weekday) => onChange(toggleStudyDay(studyDays, weekday))}
          accessibilityFor={(day, on) => t(`settings.studyDays.${on ? 'dayOn' : 'dayOff'}`, { day })}
        />
        <View style={styles.lines}>
          <Text variant="metaStrong">
            {hasCustomGoals(goalByDay)
              ? t('home.goalSchedule.weeklyTotal', { weekly })
              : t('settings.studyDays.weekly', {
                  goal: formatGoal(goalHours),
                  count: studyDaysPerWeek(studyDays),
                  weekly,
                })}
          </Text>
          <Text variant="caption" color="textSecondary">
            {t('settings.studyDays.note')}
          </Text>
        </View>
      </View>
    </Disclosure>
  );
}

const styles = StyleSheet.create({
  body: { borderRadius: radius.md, padding: space.md, gap: space.md },
  lines: { gap: space.xs },
});
