/*
 * Edits the week's study goals on local copies of the settings, so that nothing is stored before
 * the save button is pressed. The goals are an array indexed by weekday and the study days are a
 * separate mask, so a day can become a rest day and return without losing its goal. A choice in
 * the dialog is held in `picking` and enters the goals only through the done button. Saving hands
 * goals and mask over in one call, then updates the widget, tells the listeners, waits for their
 * work and only then moves on.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { weekStartsOn } from '@/core/locale';
import { layout, row, space } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { widgetBridge } from '@/modules/marlevo-widget';
import { useSave } from '@/timer/saving';
import { useStudyTimer } from '@/timer/useStudyTimer';
import {
  AppPickerDialog,
  AppSwitch,
  Button,
  Icon,
  ListRow,
  SettingsSection,
  SWITCH_WIDTH,
  selectionAsync,
  Text,
  Touchable,
  useGoOn,
} from '@/ui';
import { getWeekdayNames } from '@/utils/format';
import {
  formatGoal,
  goalsForEditing,
  isStudyDayIndex,
  resolveGoalSchedule,
  serializeGoalByDay,
  studyDaysPerWeek,
  toggleStudyDay,
  weeklyGoalHours,
} from '@/utils/goal';
import { GoalPicker } from './GoalPicker';
import { goalScheduleSaved } from './signals';

/** Leaves space for the second line of a rest day, so that no row moves when a day is switched. */
const DAY_HEIGHT = 64;

/** The goal being picked, of one weekday or of all study days. */
interface Picking {
  title: string;
  /**
   * Indexes into the goals, not positions in the shown list. A tapped row gives one weekday, the
   * button that sets all days gives every study day.
   */
  weekdays: readonly number[];
  /**
   * Follows the picker while the dialog is open. For all study days it starts at the goal of the
   * first one shown, even if the others differ.
   */
  hours: number;
}

/** Plans the week: which days are for studying, and how long on each. */
export function DailyGoalsScreen() {
  const { t } = useTranslation();
  const padding = useContentPadding();
  const settings = useStudyTimer((state) => state.settings);
  const saveSettings = useSave();
  const goOn = useGoOn();
  // Read once, when the page mounts, so later changes of the settings don't overwrite what the
  // user is editing.
  const [goals, setGoals] = useState(() => goalsForEditing(settings.goal_hours, settings.goal_by_day));
  const [mask, setMask] = useState(settings.study_days);
  // Undefined while the dialog is closed. Closing it without the done button drops the choice and
  // leaves the goals as they were.
  const [picking, setPicking] = useState<Picking>();
  const [saving, setSaving] = useState(false);

  const names = getWeekdayNames('long');
  const days = names.map((name, position) => {
    // The list begins on the first day of the user's week, but goals and mask use the weekday
    // number. If the week starts on 1, position 0 is weekday 1, and position 6 wraps round to (1 +
    // 6) % 7 = 0.
    const weekday = (weekStartsOn() + position) % 7;
    return { name, weekday, goal: goals[weekday] ?? 0, isStudyDay: isStudyDayIndex(mask, weekday) };
  });
  const studyDays = days.filter((day) => day.isStudyDay);
  // Calculated from the unsaved goals and mask, so the total follows each edit at once.
  const weekly = weeklyGoalHours(0, mask, serializeGoalByDay(goals));

  function toggle(weekday: number, on: boolean) {
    // At least one study day has to remain. The mask is left alone here, so the switch keeps its
    // value of on.
    if (!on && studyDaysPerWeek(mask) === 1) return;
    selectionAsync();
    setMask(toggleStudyDay(mask, weekday));
  }

  function applyPicked({ weekdays, hours }: Picking) {
    selectionAsync();
    // With the weekdays [1, 3] and 2 hours, entries 1 and 3 become 2 and the others stay. Rest
    // days therefore keep their old goals when all study days are set together.
    setGoals(goals.map((goal, weekday) => (weekdays.includes(weekday) ? hours : goal)));
    setPicking(undefined);
  }

  async function save() {
    setSaving(true);
    const schedule = resolveGoalSchedule(goals, mask);
    // If saving doesn't succeed, the page stays open with its edits, and neither the widget nor
    // the listeners are told.
    if (await saveSettings({ ...schedule, study_days: mask })) {
      widgetBridge.requestWidgetUpdate();
      const work: Promise<void>[] = [];
      // Listeners have to add their promises while the signal is being emitted: `Promise.all`
      // reads the array right afterwards, and wouldn't wait for one added later.
      goalScheduleSaved.emit({ ...schedule, work });
      await Promise.all(work);
      goOn();
    }
    setSaving(false);
  }

  return (
    <ScrollView contentContainerStyle={[padding, styles.content]}>
      <Text variant="bodySm" color="textSecondary">
        {t('home.goalSchedule.intro')}
      </Text>
      <SettingsSection first title={t('home.goalSchedule.sectionTitle')} variant="rows">
        {days.map(({ name, weekday, goal, isStudyDay }, position) => (
          <View key={weekday} style={styles.day}>
            <ListRow
              title={name}
              subtitle={isStudyDay ? undefined : t('home.goalSchedule.restDay')}
              accessibilityLabel={t('home.goalSchedule.goalA11y', { day: name, goal: formatGoal(goal) })}
              onPress={
                isStudyDay
                  ? () =>
                      setPicking({
                        title: t('home.goalSchedule.pickerDay', { day: name }),
                        weekdays: [weekday],
                        hours: goal,
                      })
                  : undefined
              }
              trailing={
                isStudyDay && (
                  <Text variant="bodyStrong" color="accent">
                    {formatGoal(goal)}
                  </Text>
                )
              }
              divider={position < days.length - 1}
              dividerInset="row"
              minHeight={DAY_HEIGHT}
              style={styles.goal}
            />
            <View style={styles.switch}>
              <AppSwitch
                value={isStudyDay}
                onValueChange={(on) => toggle(weekday, on)}
                accessibilityLabel={t(`settings.studyDays.${isStudyDay ? 'dayOn' : 'dayOff'}`, {
                  day: name,
                })}
              />
            </View>
          </View>
        ))}
        <Text variant="meta" color="textSecondary" style={styles.hint}>
          {t('home.goalSchedule.restHint')}
        </Text>
      </SettingsSection>
      <Touchable
        onPress={() =>
          setPicking({
            title: t('home.goalSchedule.pickerAll'),
            weekdays: studyDays.map((day) => day.weekday),
            hours: studyDays[0]?.goal ?? 0,
          })
        }
        style={styles.setAll}
      >
        <Icon name="content-copy" size={20} color="accent" />
        <Text variant="label" color="accent" style={styles.shrink}>
          {t('home.goalSchedule.setAll')}
        </Text>
      </Touchable>
      <Text variant="bodyStrong">{t('home.goalSchedule.weeklyTotal', { weekly: formatGoal(weekly) })}</Text>
      <Button full label={t('home.goalSchedule.save')} loading={saving} onPress={save} />
      {picking && (
        <AppPickerDialog visible title={picking.title} onClose={() => setPicking(undefined)}>
          <Text variant="statMd" style={styles.picked}>
            {formatGoal(picking.hours)}
          </Text>
          <GoalPicker hours={picking.hours} onChange={(hours) => setPicking({ ...picking, hours })} />
          <Button full haptic={false} label={t('common.done')} onPress={() => applyPicked(picking)} />
        </AppPickerDialog>
      )}
    </ScrollView>
  );
}

/**
 * The padding at the end of `goal` is the width of the switch plus the row's padding on both sides
 * of it. Without it, the goal's text would run under the switch.
 */
const styles = StyleSheet.create({
  content: { gap: layout.groupGap },
  day: { justifyContent: 'center' },
  // The switch lies over the row, because the row is a button and can't contain another control.
  switch: { position: 'absolute', end: row.paddingHorizontal },
  goal: { paddingEnd: SWITCH_WIDTH + 2 * row.paddingHorizontal },
  hint: { paddingVertical: row.paddingVertical, paddingHorizontal: row.paddingHorizontal },
  setAll: { flexDirection: 'row', alignItems: 'center', gap: space.sm, paddingVertical: space.xs },
  shrink: { flexShrink: 1 },
  picked: { textAlign: 'center' },
});
