/*
 * Edits the daily goal and the study days as a draft on top of the stored settings, and writes
 * them in one save. Each value shown is the draft's or, if untouched, the stored one. Choosing a
 * goal also gives up the goals per weekday, which the texts and the study days reflect before
 * anything is saved. The dialog closes after a save only if that succeeded; the close button and
 * the link to the goals per weekday leave without saving.
 */
import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { modal, radius, space } from '@/core/tokens';
import { widgetBridge } from '@/modules/marlevo-widget';
import { useSave } from '@/timer/saving';
import { useSetting } from '@/timer/useSetting';
import { AppModal, Button, DialogTitle, Icon, RichText, Text, Touchable } from '@/ui';
import { getTodayKey } from '@/utils/dayKeys';
import {
  formatGoal,
  GOAL_BY_DAY_NONE,
  goalHoursForDayKey,
  goalScheduleSummary,
  hasCustomGoals,
  type StudyDaysMask,
} from '@/utils/goal';
import { GoalPicker } from './GoalPicker';
import { PerDayGoalLink } from './PerDayGoalLink';
import { StudyDaysSetting } from './StudyDaysSetting';

interface DailyGoalModalProps {
  visible: boolean;
  onClose: () => void;
}

/** Where the student sets how long to study each day, and on which days. */
export const DailyGoalModal = ({ visible, onClose }: DailyGoalModalProps) => (
  <AppModal visible={visible} onClose={onClose}>
    <GoalForm onClose={onClose} />
  </AppModal>
);

interface Edits {
  /** The stored settings on which the edits are based. Once those change, the edits are dropped. */
  of: string;
  /** Set once the student chooses a goal, even the present one, because that replaces the goals per weekday. */
  goal?: number;
  /**
   * Stays undefined until the days are changed. Unlike a chosen goal, new study days leave the
   * goals per weekday alone.
   */
  studyDays?: StudyDaysMask;
}

function GoalForm({ onClose }: Pick<DailyGoalModalProps, 'onClose'>) {
  const { t, richText } = useTranslation();
  const { colors } = useTheme();
  const goalHours = useSetting('goal_hours');
  const plan = useSetting('goal_by_day');
  const storedDays = useSetting('study_days');
  const saveSettings = useSave();

  // Joins the stored values into one string, so that a single comparison shows whether any of them
  // has changed since the edits began.
  const of = [goalHours, plan, storedDays].join('|');
  const [latest, setEdits] = useState<Edits>({ of });
  // Outdated edits are ignored in the very render that brings new settings, without an effect to
  // reset them. If the stored goal changes from 2 to 3 hours while the draft says 4, the draft no
  // longer counts. The next edit starts from the empty draft and stores the new `of` with it.
  const edits = latest.of === of ? latest : { of };
  // With goals per weekday, the form opens with the hours for today. `??` falls back only if no
  // goal was chosen, so a chosen 0 would still count.
  const goal = edits.goal ?? goalHoursForDayKey(goalHours, plan, getTodayKey());
  const studyDays = edits.studyDays ?? storedDays;
  const hasPlan = hasCustomGoals(plan);
  // Remains true if only the study days were edited. It decides which hint is shown, which goals
  // the study days are displayed with, and what `save` writes.
  const keepsPlan = hasPlan && edits.goal === undefined;

  // On a small screen, the study days would open below the visible part, so the dialog scrolls to them.
  const scroll = useRef<ScrollView>(null);
  // No height exceeds Infinity, so the first layout never scrolls and only records the height.
  // After that, growth from 120 to 300 scrolls to the end, while folding back to 120 just updates
  // the value.
  const daysHeight = useRef(Infinity);
  function followUnfolding({ nativeEvent }: LayoutChangeEvent) {
    const { height } = nativeEvent.layout;
    if (height > daysHeight.current) scroll.current?.scrollToEnd({ animated: false });
    daysHeight.current = height;
  }

  async function save() {
    // If the goals per weekday are kept, `goal_hours` must be left out along with them: `goal` is
    // then merely the figure for today, and would overwrite the general goal. Otherwise both are
    // written together, so that no old weekday goal overrides the new one.
    const saved = await saveSettings({
      study_days: studyDays,
      ...(!keepsPlan && { goal_hours: goal, goal_by_day: GOAL_BY_DAY_NONE }),
    });
    // After a failed save the dialog stays open with the edits in place. The widgets are asked to
    // update only once the new goal is stored.
    if (!saved) return;
    widgetBridge.requestWidgetUpdate();
    onClose();
  }

  return (
    <>
      <View style={styles.titleRow}>
        <Icon name="target-variant" color="accent" />
        <DialogTitle style={styles.title}>{t('home.goalModal.title')}</DialogTitle>
        <Touchable onPress={onClose} hitSlop={11} aria-label={t('home.goalModal.close')} style={styles.close}>
          <Icon name="close" size={22} color="textSecondary" />
        </Touchable>
      </View>
      <ScrollView
        ref={scroll}
        style={styles.body}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
      >
        <RichText
          variant="statMd"
          pieces={richText('home.goalModal.perDay', { goal: formatGoal(goal) })}
          marked={{ variant: 'metaStrong', color: 'textSecondary' }}
          style={styles.value}
        />
        {hasPlan && (
          <View style={[styles.plan, { backgroundColor: colors.surfaceAlt }]}>
            <Text variant="metaStrong">{goalScheduleSummary(goalHours, plan, studyDays)}</Text>
            <Text variant="caption" color="textSecondary">
              {t(keepsPlan ? 'home.goalSchedule.todayFromSchedule' : 'home.goalSchedule.sliderReplaces')}
            </Text>
          </View>
        )}
        <GoalPicker hours={goal} onChange={(hours) => setEdits({ ...edits, goal: hours })} />
        <PerDayGoalLink
          onPress={() => {
            // Closes first, so that the dialog isn't left open over the page that follows. Edits
            // made so far are not saved on this path.
            onClose();
            router.navigate('/daily-goals');
          }}
        />
        <View onLayout={followUnfolding}>
          <StudyDaysSetting
            studyDays={studyDays}
            onChange={(days) => setEdits({ ...edits, studyDays: days })}
            goalHours={goal}
            goalByDay={keepsPlan ? plan : GOAL_BY_DAY_NONE}
          />
        </View>
      </ScrollView>
      <Button full label={t('home.goalModal.save')} onPress={save} style={styles.save} />
    </>
  );
}

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flex: 1 },
  close: { borderRadius: radius.pill },
  // As wide as the dialog, so that the glow of the chips isn't clipped.
  body: { flexGrow: 0, flexShrink: 1, marginTop: modal.bodyGap, marginHorizontal: -modal.padding },
  content: { paddingHorizontal: modal.padding },
  value: { textAlign: 'center' },
  plan: { marginTop: space.md, borderRadius: radius.md, padding: space.md, gap: space.xs },
  save: { marginTop: modal.bodyGap },
});
