/*
 * Lists the subjects as chips in a horizontal scroller, with a dashed chip at the end that asks
 * the parent to open its dialog. The choice itself lives in the timer store, where the chips read
 * and set it. The row adds one piece of state, the subject just added, which only steers what the
 * scroller brings into view.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { contrastOn } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { layout, radius, space, stroke, useText } from '@/core/tokens';
import { useSubjectColors } from '@/subjects/useSubjectColors';
import { useSubjectLabel } from '@/subjects/useSubjectLabel';
import { useSetting } from '@/timer/useSetting';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { ChipScroller, Icon, Text, Touchable, type TouchableProps } from '@/ui';
import { useHomeMetrics } from './useHomeMetrics';

/** Returns the subject that the student just added, until they choose another one. */
function useJustAdded(subjects: readonly string[], current: string, isAdding: boolean): string | undefined {
  // The list and the choice as of the last render that changed them, kept for comparison with the
  // new ones.
  const [seen, setSeen] = useState<{ subjects: readonly string[]; current: string; added?: string }>({
    subjects,
    current,
  });
  // Setting state during render makes React render again at once, before the children. Each branch
  // must store what it compared, or this would loop. A new choice also drops `added`.
  if (seen.current !== current) setSeen({ subjects, current });
  else if (seen.subjects !== subjects) {
    // Only while the dialog is open, because an import or another device may add subjects too.
    const added = isAdding ? subjects.findLast((name) => !seen.subjects.includes(name)) : undefined;
    // From [Maths, Art] to [Maths, Art, Music] with the dialog open, `added` is Music. A mere
    // change of order finds no new name and clears it.
    setSeen({ subjects, current, added });
  }
  return seen.added;
}

interface SubjectRowProps {
  /** Whether the dialog that adds a subject is open. */
  isAdding: boolean;
  onAdd: () => void;
}

/** Where the student picks the subject of the next run. */
export function SubjectRow({ isAdding, onAdd }: SubjectRowProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { gutter, labelGap, isSideBySide } = useHomeMetrics();
  const subjects = useSetting('subjects');
  const subjectColors = useSubjectColors();
  const current = useStudyTimer((state) => state.currentSubject);
  // Takes precedence over the current subject as the chip to show, but doesn't select it.
  const added = useJustAdded(subjects, current, isAdding);
  // Rearranging is offered only from two subjects on. The scroller's negative margins undo the
  // page's gutter, so the chips can run to the edge, and `inset` passes the same gutter to the
  // scroller.
  return (
    <View>
      <View style={[styles.heading, { marginBottom: labelGap }]}>
        <Text variant="sectionLabel" color="textSecondary" numberOfLines={1} style={styles.label}>
          {t('home.selectSubjects')}
        </Text>
        {subjects.length > 1 && (
          <Touchable
            hitSlop={12}
            onPress={() => router.navigate('/rearrange-subjects')}
            style={styles.rearrange}
          >
            <Icon name="swap-vertical" size={14} color="accent" />
            <Text variant="metaStrong" color="accent">
              {t('home.rearrange')}
            </Text>
          </Touchable>
        )}
      </View>
      <ChipScroller
        shown={subjects.indexOf(added ?? current)}
        inset={gutter}
        style={{ marginStart: -gutter, marginEnd: -(isSideBySide ? layout.gutter : gutter) }}
      >
        {subjects.map((name) => (
          <SubjectChip key={name} name={name} color={subjectColors.get(name) ?? colors.accent} />
        ))}
        <Chip
          label={t('home.addSubjectChip')}
          color={colors.accent}
          onPress={onAdd}
          whole
          style={[styles.add, { borderColor: colors.accent }]}
        />
      </ChipScroller>
    </View>
  );
}

/**
 * The parent passes the colour, but the chip finds out for itself whether it is selected, by
 * comparing its name with the store's.
 */
function SubjectChip({ name, color }: { name: string; color: string }) {
  const { colors } = useTheme();
  const label = useSubjectLabel();
  const selected = useStudyTimer((state) => state.currentSubject === name);
  // A press during a run does nothing, so the run's subject can't be switched from here.
  const isRunning = useStudyTimer((state) => state.isRunning);
  const select = useStudyTimer((state) => state.setCurrentSubject);
  // Colours the border as well as the background. The border is always there, so selecting a chip
  // doesn't change its size.
  const fill = selected ? color : colors.surface;
  return (
    <Chip
      label={label(name)}
      color={selected ? contrastOn(color) : colors.textSecondary}
      aria-selected={selected}
      onPress={() => !isRunning && select(name)}
      style={{ borderColor: fill, backgroundColor: fill }}
    />
  );
}

/**
 * The inherited props, such as onPress and aria-selected, go straight to the Touchable.
 */
interface ChipProps extends TouchableProps {
  label: string;
  color: string;
  /** Shows the whole label. A subject's name may be truncated. */
  whole?: boolean;
}

/**
 * The caller's style comes last in the list, so it can override the shared padding and shape. A
 * label is cut at a width of 140 unless `whole` is set, as it is for the chip that adds a subject.
 */
function Chip({ label, color, whole, style, ...rest }: ChipProps) {
  const { buttonSm } = useText();
  const { chipPadX, chipPadY } = useHomeMetrics();
  return (
    <Touchable
      {...rest}
      style={[styles.chip, { paddingHorizontal: chipPadX, paddingVertical: chipPadY }, style]}
    >
      <Text
        variant="buttonSm"
        color={color}
        numberOfLines={1}
        style={{ maxWidth: whole ? undefined : 140, lineHeight: buttonSm.lineHeight + 2 }}
      >
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * `label` takes the free width, which keeps the rearrange button at the end. `add` changes only
 * the border's style; its width comes from `chip`.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  label: { flex: 1 },
  rearrange: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  chip: { borderRadius: radius.pill, borderWidth: stroke.thin },
  add: { borderStyle: 'dashed' },
});
