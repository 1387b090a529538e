/*
 * Edits the pomodoro settings: a summary of the cycle, a stepper for each number and a switch for
 * automatic starts. The form keeps no state. Each control passes a full new settings object to
 * `onChange`, and the parent hands it back as `value`. The steppers come from the STEPPERS table,
 * whose bounds are the shared LIMITS, and `pomodoroForm` turns stored settings into a form that
 * starts within those limits.
 */
import { StyleSheet, View } from 'react-native';
import { type PlainTextKey, useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { MINUTE_MS } from '@/core/time';
import { layout, radius, row, space, stroke } from '@/core/tokens';
import {
  AppSwitch,
  Card,
  Divider,
  type GlyphName,
  Icon,
  ListRow,
  Live,
  selectionAsync,
  Text,
  Touchable,
} from '@/ui';
import { CLASSIC, effectiveConfig, LIMITS, type PomoConfig, type PomodoroSettings } from '@/utils/pomodoro';

interface Stepper {
  /**
   * Auto-start is left out because it is a boolean, so `value[field]` is a number for every
   * stepper.
   */
  field: Exclude<keyof PomodoroSettings, 'pomodoro_auto_start'>;
  label: PlainTextKey;
  /**
   * Lowest and highest value, both allowed.
   */
  bounds: readonly [number, number];
  /**
   * Added or taken away per tap, in the field's own unit: minutes, or rounds for 'pomodoro_every'.
   */
  step: number;
}

/**
 * The order here is the order on screen. A new number setting needs an entry here to be editable,
 * and then also counts in the comparison with the classic cycle.
 */
const STEPPERS: Stepper[] = [
  { field: 'pomodoro_focus_min', label: 'timer.pomodoro.focus', bounds: LIMITS.focusMin, step: 5 },
  { field: 'pomodoro_short_min', label: 'timer.pomodoro.shortBreak', bounds: LIMITS.shortMin, step: 1 },
  { field: 'pomodoro_long_min', label: 'timer.pomodoro.longBreakLabel', bounds: LIMITS.longMin, step: 5 },
  { field: 'pomodoro_every', label: 'timer.pomodoro.rounds', bounds: LIMITS.every, step: 1 },
];

/**
 * A config holds its durations in milliseconds, the form in minutes: 1,500,000 / 60,000 = 25. The
 * number of rounds and the auto-start flag carry over unchanged.
 */
const formOf = (config: PomoConfig): PomodoroSettings => ({
  pomodoro_focus_min: config.focusMs / MINUTE_MS,
  pomodoro_short_min: config.shortMs / MINUTE_MS,
  pomodoro_long_min: config.longMs / MINUTE_MS,
  pomodoro_every: config.every,
  pomodoro_auto_start: config.autoStart,
});

/** Returns the stored pomodoro settings, each limited to its bounds. */
export const pomodoroForm = (settings: PomodoroSettings) => formOf(effectiveConfig(settings));

/**
 * The classic cycle in the form's units, so that its fields can be compared directly with the
 * edited ones.
 */
const CLASSIC_FORM = formOf(CLASSIC);

interface PomodoroSetupProps {
  value: PomodoroSettings;
  /**
   * Gets the complete settings, not just the changed field.
   */
  onChange: (value: PomodoroSettings) => void;
}

export function PomodoroSetup({ value, onChange }: PomodoroSetupProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Compares only the four numbers. Auto-start may be on or off without turning a classic cycle
  // into a custom one.
  const isClassic = STEPPERS.every(({ field }) => value[field] === CLASSIC_FORM[field]);
  const title = t(isClassic ? 'timer.pomodoro.classicTitle' : 'timer.pomodoro.customTitle');
  return (
    <>
      <Text variant="bodySm" color="textSecondary" style={styles.intro}>
        {t('timer.pomodoro.howItWorks')}
      </Text>
      <Card style={[styles.summary, { borderColor: colors.accent }]}>
        <Text style={styles.tomato}>🍅</Text>
        <View style={styles.texts}>
          <Text variant="cardTitle">{title}</Text>
          <Text variant="meta" color="textSecondary">
            {t('timer.pomodoro.cycle', {
              focus: value.pomodoro_focus_min,
              short: value.pomodoro_short_min,
              every: value.pomodoro_every,
            })}
          </Text>
          <Text variant="meta" color="textSecondary">
            {t('timer.pomodoro.longBreak', { long: value.pomodoro_long_min })}
          </Text>
        </View>
      </Card>
      <Text variant="sectionLabel" color="textSecondary" style={styles.label}>
        {t('timer.pomodoro.customTitle')}
      </Text>
      <Card padding="rows" style={styles.steppers}>
        {STEPPERS.map((stepper) => (
          <StepperRow
            key={stepper.field}
            {...stepper}
            value={value[stepper.field]}
            onChange={(next) => onChange({ ...value, [stepper.field]: next })}
          />
        ))}
        <ListRow
          title={t('timer.pomodoro.autoStart')}
          subtitle={t('timer.pomodoro.autoStartDesc')}
          trailing={
            <AppSwitch
              value={value.pomodoro_auto_start}
              accessibilityLabel={t('timer.pomodoro.autoStart')}
              onValueChange={(on) => {
                // The switch gives its haptic feedback here, whereas the step buttons get theirs
                // from the `haptic` prop of Touchable.
                selectionAsync();
                // The spread keeps the other settings, which a bare object with one field would
                // drop.
                onChange({ ...value, pomodoro_auto_start: on });
              }}
            />
          }
        />
      </Card>
    </>
  );
}

/**
 * Adds the current number to the table's entry. `onChange` takes just that number; PomodoroSetup
 * merges it into the settings.
 */
interface StepperRowProps extends Stepper {
  value: number;
  onChange: (value: number) => void;
}

/**
 * A step is cut off at the bounds: with a step of 5 and a value 3 below the highest, plus lands on
 * the highest, not 2 beyond it. Values aren't rounded to multiples of the step, so 23 goes to 28.
 * At a bound, the button in that direction is disabled. `field` only decides whether the number is
 * shown as minutes or, for rounds, on its own.
 */
function StepperRow({ field, label, bounds: [lowest, highest], step, value, onChange }: StepperRowProps) {
  const { t } = useTranslation();
  const name = t(label);
  return (
    <>
      <View style={styles.row}>
        <Text style={styles.texts}>{name}</Text>
        <StepButton
          icon="minus"
          label={t('timer.pomodoro.decrease', { label: name })}
          disabled={value <= lowest}
          onPress={() => onChange(Math.max(lowest, value - step))}
        />
        <Live style={styles.value}>
          <Text variant="bodyStrong" style={styles.centred}>
            {field === 'pomodoro_every' ? value : t('timer.pomodoro.minutes', { n: value })}
          </Text>
        </Live>
        <StepButton
          icon="plus"
          label={t('timer.pomodoro.increase', { label: name })}
          disabled={value >= highest}
          onPress={() => onChange(Math.min(highest, value + step))}
        />
      </View>
      <Divider />
    </>
  );
}

interface StepButtonProps {
  icon: GlyphName;
  /**
   * Read out by screen readers, since the button shows only an icon. It includes the setting's
   * name, as the same two icons appear in every row.
   */
  label: string;
  disabled: boolean;
  onPress: () => void;
}

/**
 * The button is 32 wide and high, and `hitSlop` extends the touch area by 8 on each side, to 48.
 * `disabled` blocks the press, and `aria-disabled` tells assistive technology about it.
 */
function StepButton({ icon, label, disabled, onPress }: StepButtonProps) {
  const { colors } = useTheme();
  return (
    <Touchable
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={8}
      haptic="selection"
      onPress={onPress}
      style={[styles.button, { backgroundColor: colors.surfaceAlt }, disabled && styles.disabled]}
    >
      <Icon name={icon} size={18} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  intro: { textAlign: 'center', marginBottom: layout.groupGap },
  summary: { flexDirection: 'row', alignItems: 'center', gap: space.md, borderWidth: stroke.thick },
  tomato: { fontSize: 28, lineHeight: 36 },
  texts: { flex: 1 },
  label: { marginTop: layout.sectionGap, marginBottom: layout.headerGap },
  steppers: { marginBottom: layout.groupGap },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: row.minHeight,
    paddingVertical: space.xs,
    paddingHorizontal: row.paddingHorizontal,
  },
  value: { minWidth: 72 },
  centred: { textAlign: 'center' },
  button: {
    width: 32,
    height: 32,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.4 },
});
