/*
 * Supplies the parts of the session form that choose a subject, sum up the time span and open the
 * note. They keep no state of their own: values come in as props, and taps go back through
 * callbacks to the form, which owns the draft. Subjects, labels and colours come from hooks, and
 * the span is worked out from the draft again on each render.
 */
import { StyleSheet, View } from 'react-native';
import { whiteOn } from '@/core/color';
import { dirIcon } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { chip, row, space } from '@/core/tokens';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { useSubjectLabel } from '@/timer/useSubjectLabel';
import { selectionAsync } from '@/ui/haptics';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { useTimeFormat } from '@/ui/timeFormat';
import { parseYmd, shiftDay, ymd } from '@/utils/dayKeys';
import { formatDateParts, formatDayLabel, formatMinutes } from '@/utils/format';
import type { DayKey } from '@/utils/records';
import { type SessionDraft, spanOf } from './sessionDraft';
import { useSubjectColors } from './useSubjectColors';

interface SubjectChipsProps {
  selected: string;
  onSelect: (name: string) => void;
}

export function SubjectChips({ selected, onSelect }: SubjectChipsProps) {
  const { colors } = useTheme();
  // Only the subjects in the settings get a chip, so a `selected` name that isn't among them
  // lights none.
  const subjects = useStudyTimer((state) => state.settings.subjects);
  const label = useSubjectLabel();
  const subjectColors = useSubjectColors();
  return (
    <View style={styles.chips}>
      {subjects.map((name) => {
        const isSelected = name === selected;
        // Fills the chip while it is selected, and the label's colour is then derived from it. A
        // subject without a colour of its own uses the accent.
        const color = subjectColors.get(name) ?? colors.accent;
        return (
          <Touchable
            key={name}
            aria-selected={isSelected}
            onPress={() => {
              selectionAsync();
              // Called for the selected chip too, so the form gets a new draft object, and drops a
              // warning, even when the subject stays the same.
              onSelect(name);
            }}
            style={[
              chip.action,
              styles.chip,
              isSelected
                ? { backgroundColor: color, borderColor: color }
                : { backgroundColor: colors.surface, borderColor: colors.border },
            ]}
          >
            <Text variant="buttonSm" color={isSelected ? whiteOn(color) : 'text'} numberOfLines={1}>
              {label(name)}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/** From when to when the session was, and which day it counts toward when the clock shows the next. */
export function SpanSummary({ draft, today }: { draft: SessionDraft; today: DayKey }) {
  const { t } = useTranslation();
  const { formatTime } = useTimeFormat();
  const { start, end } = spanOf(draft);
  const { day } = draft;

  let rolled: string | undefined;
  // `day` is the day the session counts toward, while `ymd` gives the calendar date of its start.
  // If Monday is chosen and 01:30 still belongs to it, the start has Tuesday's date and the extra
  // line appears. Only the start matters: 23:30 plus 60 minutes ends after midnight, but adds no
  // line.
  if (ymd(new Date(start)) !== day) {
    const clockDate = formatDateParts(new Date(start), { weekday: 'short', month: 'short', day: 'numeric' });
    // Today and yesterday have wordings of their own; for any other day the text also gets that
    // day's label.
    if (day === today) rolled = t('sessions.log.rollsToNextDayToday', { clockDate });
    else if (day === shiftDay(today, -1)) rolled = t('sessions.log.rollsToNextDayYesterday', { clockDate });
    else rolled = t('sessions.log.rollsToNextDay', { clockDate, day: formatDayLabel(day, parseYmd(today)) });
  }
  return (
    <View style={styles.summary}>
      <View style={styles.span}>
        <Icon name="timeline-clock-outline" size={18} color="textSecondary" />
        <Text variant="bodySm" color="textSecondary" style={styles.shrink}>
          {t('sessions.detail.timeRange', { start: formatTime(start), end: formatTime(end) })}
          {' · '}
          <Text variant="bodySmStrong" color="text">
            {formatMinutes(draft.minutes)}
          </Text>
        </Text>
      </View>
      {rolled && (
        <Text variant="caption" color="textSecondary" style={styles.centred}>
          {rolled}
        </Text>
      )}
    </View>
  );
}

/** The session's note, or the question for it; opens the note sheet. */
export function NoteRow({ note, onPress }: { note: string | null; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Touchable
      aria-label={t(note ? 'sessions.detail.editNote' : 'sessions.detail.addNote')}
      onPress={onPress}
      style={styles.note}
    >
      <Icon name={note ? 'note-text-outline' : 'note-plus-outline'} size={22} color="accent" />
      <Text variant="bodySm" color={note ? 'text' : 'textSecondary'} numberOfLines={2} style={styles.fill}>
        {note ?? t('sessions.detail.addNoteHint')}
      </Text>
      <Icon name={dirIcon('chevron-right')} size={20} color="textTertiary" />
    </Touchable>
  );
}

/**
 * `shrink` lets the span's text wrap beside its icon instead of pushing past the edge. `chip` caps
 * a long subject name at the width of the row, where it is cut to one line.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  chip: { maxWidth: '100%' },
  summary: { gap: space.xs, marginTop: space.lg },
  span: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.sm },
  shrink: { flexShrink: 1 },
  centred: { textAlign: 'center' },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: row.gap,
    minHeight: row.minHeight,
    paddingVertical: row.paddingVertical,
    paddingHorizontal: row.paddingHorizontal,
  },
  fill: { flex: 1 },
});
