/*
 * Draws the search field and, under it, a row of chips that filter sessions by subject. The text
 * and the chosen subjects belong to the caller: an edit or a tap hands the new value up, and it
 * comes back down as props. Only the field's focus is kept here. `SessionSearch` takes the text
 * for itself and passes the remaining props on to `SubjectChips`, which builds the chips from the
 * sessions and the settings.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { chip, layout, space } from '@/core/tokens';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { useSubjectLabel } from '@/timer/useSubjectLabel';
import { selectionAsync } from '@/ui/haptics';
import { Icon } from '@/ui/Icon';
import { Input } from '@/ui/Input';
import { Text } from '@/ui/Text';
import { Touchable, type TouchableProps } from '@/ui/Touchable';
import type { SessionRow } from '@/utils/records';
import { subjectsOf } from './sessionList';
import { useSubjectColors } from './useSubjectColors';

interface SessionSearchProps extends SubjectChipsProps {
  text: string;
  onText: (text: string) => void;
}

export function SessionSearch({ text, onText, ...filter }: SessionSearchProps) {
  const { t } = useTranslation();
  // Serves only the tip below the field, which shows while the field has focus and goes as soon as
  // the text contains a comma.
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={styles.area}>
      <View style={styles.gutter}>
        <Input
          value={text}
          onChangeText={onText}
          leadingIcon="magnify"
          trailingIcon={text ? 'close-circle' : undefined}
          onTrailingPress={() => onText('')}
          trailingLabel={t('sessions.list.clearSearch')}
          placeholder={t('sessions.list.searchPlaceholder')}
          accessibilityLabel={t('sessions.list.searchLabel')}
          accessibilityHint={t('sessions.list.searchHint')}
          helper={isFocused && !text.includes(',') ? t('sessions.list.searchTip') : undefined}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          returnKeyType="search"
          autoCorrect={false}
        />
      </View>
      <SubjectChips {...filter} />
    </View>
  );
}

interface SubjectChipsProps {
  /**
   * Used to find out which subjects to offer; the filtering itself is not done here.
   */
  sessions: readonly SessionRow[];
  /** The chosen ones; none stands for all. */
  subjects: readonly string[];
  /**
   * Gets the complete new choice, not just the tapped name.
   */
  onSubjects: (subjects: readonly string[]) => void;
}

function SubjectChips({ sessions, subjects, onSubjects }: SubjectChipsProps) {
  const { t } = useTranslation();
  const labelOf = useSubjectLabel();
  const subjectColors = useSubjectColors();
  const listed = useStudyTimer((state) => state.settings.subjects);
  const defaultLabel = useStudyTimer((state) => state.settings.default_subject_label);
  const offered = subjectsOf(sessions, listed, defaultLabel);
  // With fewer than two subjects a filter could not narrow anything. The return comes after all
  // the hooks, which React needs called in the same order on each render.
  if (offered.length < 2) return null;

  // Hands over a new array and leaves the old one untouched. With Maths chosen, tapping Physics
  // gives both; tapping Maths instead gives an empty list, which lights the chip for all.
  const toggle = (name: string) =>
    onSubjects(subjects.includes(name) ? subjects.filter((other) => other !== name) : [...subjects, name]);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.gutter, styles.chips]}
    >
      <FilterChip
        label={t('sessions.list.allChip')}
        isOn={subjects.length === 0}
        onPress={() => onSubjects([])}
      />
      {offered.map((name) => (
        <FilterChip
          key={name}
          label={labelOf(name)}
          dot={subjectColors.get(name) ?? 'primary'}
          isOn={subjects.includes(name)}
          onPress={() => toggle(name)}
          accessibilityHint={t('sessions.list.chipHint')}
        />
      ))}
    </ScrollView>
  );
}

interface FilterChipProps extends Pick<TouchableProps, 'accessibilityHint'> {
  label: string;
  /**
   * The colour of the circle shown while the chip is off; a check mark takes its place when it is
   * on. The chip for all passes none and so has no icon in either state.
   */
  dot?: string;
  isOn: boolean;
  onPress: () => void;
}

function FilterChip({ label, dot, isOn, onPress, accessibilityHint }: FilterChipProps) {
  const { colors } = useTheme();
  return (
    <Touchable
      onPress={() => {
        selectionAsync();
        onPress();
      }}
      aria-selected={isOn}
      accessibilityHint={accessibilityHint}
      hitSlop={5}
      style={[
        styles.chip,
        isOn
          ? { backgroundColor: colors.accent, borderColor: colors.accent }
          : { backgroundColor: colors.surface, borderColor: colors.border },
      ]}
    >
      {dot && <Icon name={isOn ? 'check' : 'circle'} size={isOn ? 14 : 8} color={isOn ? 'onAccent' : dot} />}
      <Text variant="buttonSm" color={isOn ? 'onAccent' : 'textSecondary'}>
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * In `chip`, the imported token's styles are spread first, so the ones written after them win.
 */
const styles = StyleSheet.create({
  area: { paddingTop: layout.gutter, paddingBottom: space.sm, gap: space.sm },
  gutter: { paddingHorizontal: layout.gutter },
  // Leaves room for the ring around the chip that has the keyboard's focus.
  chips: { gap: space.sm, paddingVertical: space.xs },
  chip: { ...chip.action, flexDirection: 'row', alignItems: 'center', gap: space.xs + 2 },
});
