/*
 * Lets the user choose a daily goal in hours, by a preset or by the slider. Both report through
 * the same `onChange`, and nothing is stored here: the new value has to come back as `goal`. That
 * one value then drives the ring, the weekly total, the selected preset and the slider, so they
 * always agree.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { GoalSlider } from '@/goals/GoalSlider';
import { FitText, Text, Touchable } from '@/ui';
import { formatGoal, GOAL_STEP } from '@/utils/goal';
import { StepShell } from '../StepShell';
import { GoalRing, RING_SEGMENTS } from '../scenes/GoalRing';
import { share } from '../sizes';

/**
 * `hours` also serves as the React key, so each value may occur only once. A preset above
 * `RING_SEGMENTS * GOAL_STEP` would lie beyond the slider's end.
 */
const GOAL_PRESETS = [
  { hours: 0.5, labelKey: 'onboarding.goal.presetEasy' },
  { hours: 1, labelKey: 'onboarding.goal.presetSteady' },
  { hours: 2, labelKey: 'onboarding.goal.presetFocused' },
] as const;

interface StepGoalProps {
  /** In hours. */
  goal: number;
  onChange: (hours: number) => void;
  /**
   * Scales the ring and the gaps. At 500 the ring takes 38 %, which is 190; at 240 that would be
   * 91, so its lower limit of 132 applies.
   */
  contentHeight: number;
  gap: number;
}

export function StepGoal({ goal, onChange, contentHeight, gap }: StepGoalProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <StepShell
      title="onboarding.goal.title"
      subtitle={t('onboarding.goal.subtitle')}
      titlePlacement="top"
      topGap={gap}
    >
      <View style={{ gap: share(contentHeight, 0.05, space.md, space.xxxl) }}>
        <View style={styles.ring}>
          <GoalRing goal={goal} size={share(contentHeight, 0.38, 132, 240)} />
          <Text variant="meta" color="textSecondary">
            {t('onboarding.goal.weekly', { hours: goal * 7 })}
          </Text>
        </View>
        <View style={styles.presets}>
          {GOAL_PRESETS.map(({ hours, labelKey }) => {
            // Compares exactly, so a goal set with the slider also marks the preset that it
            // matches, while one between the presets, such as 0.75, marks none.
            const selected = goal === hours;
            // Border and padding together stay the same in both states: `space.md + stroke.thin`
            // vertically and `space.xs` horizontally. `stroke.thick` must therefore not exceed
            // `space.xs`, or the horizontal padding would become negative.
            const borderWidth = selected ? stroke.thick : stroke.thin;
            return (
              <Touchable
                key={hours}
                dim={0.85}
                haptic="selection"
                aria-selected={selected}
                aria-label={t('onboarding.goal.presetA11y', { label: t(labelKey), goal: formatGoal(hours) })}
                onPress={() => onChange(hours)}
                style={[
                  styles.preset,
                  {
                    // The thicker border grows inwards, so that nothing moves.
                    paddingVertical: space.md + stroke.thin - borderWidth,
                    paddingHorizontal: space.xs - borderWidth,
                    borderWidth,
                    borderColor: selected ? colors.accentBorder : colors.border,
                    backgroundColor: selected ? colors.accentWash : colors.surface,
                  },
                ]}
              >
                <Text
                  variant="statSm"
                  color={selected ? 'accent' : 'text'}
                  numberOfLines={1}
                  style={styles.centred}
                >
                  {formatGoal(hours)}
                </Text>
                <FitText variant="meta" color="textSecondary" minScale={0.7} style={styles.centred}>
                  {t(labelKey)}
                </FitText>
              </Touchable>
            );
          })}
        </View>
        <GoalSlider value={goal} onValueChange={onChange} max={RING_SEGMENTS * GOAL_STEP} />
      </View>
    </StepShell>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', gap: space.md },
  presets: { flexDirection: 'row', gap: space.sm },
  preset: { flex: 1, gap: 2, borderRadius: radius.card },
  centred: { textAlign: 'center' },
});
