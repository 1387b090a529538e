/*
 * Compares the time studied on the current study day with that day's goal, as figures, a progress
 * bar and a streak. The figures come from the timer's store and the settings. The day is the
 * store's `today` key, which can still be yesterday's date after midnight, and a note then
 * explains this with the time at which the study day starts.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { clamp } from '@/core/numbers';
import { useTheme } from '@/core/theme';
import { HOUR_MS } from '@/core/time';
import { space } from '@/core/tokens';
import { useSetting } from '@/timer/useSetting';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { FitText, SettingsSection, Text, useTimeFormat } from '@/ui';
import { parseYmd, ymd } from '@/utils/dayKeys';
import { formatDateParts, formatDurationShort, hhmmToEpoch } from '@/utils/format';
import { formatGoal, GOAL_MIN, goalHoursForDayKey, hasCustomGoals } from '@/utils/goal';
import { settingsStyles } from '../page/settingsStyles';

/**
 * `shownGoal` appears only in the text, and only while the schedule has no custom goals. The bar
 * is measured against the goal from the settings in either case.
 */
export function TodaySection({ shownGoal }: { shownGoal: number }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { formatTime } = useTimeFormat();
  const today = useStudyTimer((state) => state.today);
  // Compared inside the selector, so it is worked out again at each change of the store, but the
  // section renders again for it only when the answer flips.
  const isPastMidnight = useStudyTimer((state) => state.today !== ymd(new Date()));
  const total = useStudyTimer((state) => state.todayTotal);
  const streak = useStudyTimer((state) => state.streak);
  const dayStart = useSetting('day_start_time');
  const schedule = useSetting('goal_by_day');
  const goal = goalHoursForDayKey(useSetting('goal_hours'), schedule, today);
  // The share of the goal that is reached, from 0 to 1. With a goal of 3 hours, 5,400,000 ms give
  // 0.5 and a bar of 50%. The lower bound on the goal keeps the divisor above zero, and the clamp
  // keeps the bar inside its track after the goal is passed.
  const done = clamp(total / (Math.max(GOAL_MIN, goal) * HOUR_MS), 0, 1);

  return (
    <SettingsSection first title={t('settings.study.today')}>
      <View style={settingsStyles.todayRow}>
        <View style={styles.figures}>
          <FitText variant="statMd" minScale={0.6}>
            {formatDurationShort(total)}
          </FitText>
          <Text variant="meta" color="textSecondary">
            {t('settings.study.ofDailyGoal', {
              goal: formatGoal(hasCustomGoals(schedule) ? goal : shownGoal),
            })}
          </Text>
          {isPastMidnight && (
            <Text variant="meta" color="textSecondary">
              {t('settings.study.stillStudyDay', {
                day: formatDateParts(parseYmd(today), { weekday: 'long' }),
                time: formatTime(hhmmToEpoch(dayStart)),
              })}
            </Text>
          )}
        </View>
        <View style={[settingsStyles.streakPill, { backgroundColor: colors.accentTint }]}>
          <Text variant="buttonSm" color="accent">
            {`🔥 ${t('settings.study.streak', { count: streak })}`}
          </Text>
        </View>
      </View>
      <View style={[settingsStyles.progressTrack, { backgroundColor: colors.surfaceAlt }]}>
        <View
          style={[settingsStyles.progressFill, { width: `${100 * done}%`, backgroundColor: colors.accent }]}
        />
      </View>
    </SettingsSection>
  );
}

const styles = StyleSheet.create({ figures: { flex: 1, gap: space.xs } });
