/*
 * Draws the search field and, below it, the chips that filter by subject. The text and the chosen
 * subjects belong to the parent: they arrive as props, and each change goes back through `onText`
 * or `onSubjects`. Only the visibility of the search tip is kept here. It follows the focus of the
 * field, with a delay when the focus is lost.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { layout, space } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { useSubjectColors } from '@/subjects/useSubjectColors';
import { useSubjectLabel } from '@/subjects/useSubjectLabel';
import { useSetting } from '@/timer/useSetting';
import { ChipScroller, Icon, Input } from '@/ui';
import type { SessionRow } from '@/utils/rows';
import { ChoiceChip } from '../ChoiceChip';
import { subjectsOf } from './listRules';

const PRESS_MS = 300;

export interface SessionSearchProps extends SubjectFilterProps {
  text: string;
  onText: (text: string) => void;
}

export function SessionSearch({ text, onText, ...filter }: SessionSearchProps) {
  const { t } = useTranslation();
  const { paddingHorizontal } = useContentPadding();
  // True while the field has focus and shortly after. The tip is also hidden as soon as the text
  // contains a comma.
  const [hasTip, setTip] = useState(false);
  const tipEnd = useRef<ReturnType<typeof setTimeout>>(undefined);
  return (
    <View style={styles.area}>
      <View style={{ paddingHorizontal }}>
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
          helper={hasTip && !text.includes(',') ? t('sessions.list.searchTip') : undefined}
          onFocus={() => {
            // Cancels a hide that is still waiting. If the field lost focus and regained it 100 ms
            // later, the old timer would otherwise remove the tip while the user is in the field.
            clearTimeout(tipEnd.current);
            setTip(true);
          }}
          onBlur={() => {
            // A press elsewhere first takes the focus from the field. The tip stays for `PRESS_MS` longer, or
            // the pressed control would move away under the finger.
            tipEnd.current = setTimeout(setTip, PRESS_MS, false);
          }}
          returnKeyType="search"
          autoCorrect={false}
        />
      </View>
      <SubjectFilter {...filter} />
    </View>
  );
}

interface SubjectFilterProps {
  sessions: readonly SessionRow[];
  /** The chosen subjects. If there are none, sessions of all subjects are shown. */
  subjects: readonly string[];
  /**
   * Receives the complete new choice, not just the subject that was pressed. An empty array means
   * all subjects.
   */
  onSubjects: (subjects: readonly string[]) => void;
}

function SubjectFilter({ sessions, subjects, onSubjects }: SubjectFilterProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { paddingHorizontal } = useContentPadding();
  const labelOf = useSubjectLabel();
  const subjectColors = useSubjectColors();
  const listed = useSetting('subjects');
  const defaultLabel = useSetting('default_subject_label');
  const offered = subjectsOf(sessions, listed, defaultLabel);
  // With fewer than two subjects there is nothing to choose between. This return has to stay below
  // the hooks, which React requires to run in the same order on every render.
  if (offered.length < 2) return null;

  // Builds a new array and adds a newly chosen subject at the end, so the last entry is the latest
  // choice. With Art and History chosen, pressing Art leaves History, and pressing Maths gives
  // Art, History, Maths.
  const toggle = (name: string) =>
    onSubjects(subjects.includes(name) ? subjects.filter((other) => other !== name) : [...subjects, name]);
  const look = { fill: colors.accent, ink: colors.onAccent };
  // The index of the chip for the latest choice, with 1 added because the chip for all subjects
  // comes first. A name that is not offered gives -1, and so 0, the first chip.
  return (
    <ChipScroller shown={1 + offered.indexOf(subjects.at(-1) ?? '')} inset={paddingHorizontal}>
      <ChoiceChip
        {...look}
        label={t('sessions.list.allChip')}
        isOn={subjects.length === 0}
        onPress={() => onSubjects([])}
      />
      {offered.map((name) => {
        // Choices are compared by stored name; the translated label is only for display.
        const isOn = subjects.includes(name);
        return (
          <ChoiceChip
            {...look}
            key={name}
            label={labelOf(name)}
            isOn={isOn}
            onPress={() => toggle(name)}
            accessibilityHint={t('sessions.list.chipHint')}
          >
            {isOn ? (
              <Icon name="check" size={14} color="onAccent" />
            ) : (
              <Icon name="circle" size={8} color={subjectColors.get(name) ?? 'primary'} />
            )}
          </ChoiceChip>
        );
      })}
    </ChipScroller>
  );
}

const styles = StyleSheet.create({
  area: { paddingTop: layout.gutter, paddingBottom: space.md, gap: space.md },
});
