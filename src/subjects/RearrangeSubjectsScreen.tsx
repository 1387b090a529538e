/*
 * Shows the subjects as draggable rows on a scrolling page and stores each new order. The order on
 * screen lives in the shared value `order`, which the rows change during a drag and `step` changes
 * for a move by one. Both ways end in `save`. While any save is running, the stored list isn't
 * copied back into `order`.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedRef, useScrollOffset, useSharedValue } from 'react-native-reanimated';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { layout } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { screenReader } from '@/platform/screenReader';
import { useSetting } from '@/timer/useSetting';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { reported, Text } from '@/ui';
import { DraggableSubjectRow, ROW_PITCH } from './DraggableSubjectRow';
import { moved } from './reorder';
import { useSubjectColors } from './useSubjectColors';
import { useSubjectLabel } from './useSubjectLabel';

/** The page on which the user puts the subjects in order. Every move is stored at once. */
export function RearrangeSubjectsScreen() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const padding = useContentPadding();
  const subjects = useSetting('subjects');
  const reorderSubjects = useStudyTimer((state) => state.reorderSubjects);
  const subjectColors = useSubjectColors();
  const subjectLabel = useSubjectLabel();

  const page = useAnimatedRef<Animated.ScrollView>();
  const scrolled = useScrollOffset(page);
  const order = useSharedValue<readonly string[]>(subjects);
  const pageHeight = useRef(0);
  const listTop = useRef(0);
  // A count and not a flag, since saves can overlap: after two quick moves it is 2, and the end of
  // the first still leaves 1.
  const [saving, setSaving] = useState(0);

  // Waits until all moves are stored, because a list that arrives between two quick moves lacks the second
  // one.
  useEffect(() => {
    // Also runs when the count returns to 0, so the rows then go back to the stored list if it
    // didn't take the move.
    if (saving === 0) order.set(subjects);
  }, [subjects, saving, order]);

  async function save(names: readonly string[]) {
    // An unchanged order needs no saving, but only if no save is running. Otherwise `subjects` may
    // be out of date, and moving a row back to its old place must still be stored to undo the move
    // before.
    if (saving === 0 && names.every((name, index) => name === subjects[index])) return;
    setSaving((count) => count + 1);
    await reported(reorderSubjects(names));
    setSaving((count) => count - 1);
  }

  function step(subject: string, by: 1 | -1) {
    // Read from `order` and not from the row's index, which lags behind while a move is being
    // stored.
    const names = order.get();
    const slot = names.indexOf(subject) + by;
    if (slot < 0 || slot >= names.length) return;
    const next = moved(names, subject, slot);
    order.set(next);
    void save(next);
    reveal(slot);
    screenReader.announce(`${slot + 1}. ${subjectLabel(subject)}`);
  }

  /** Scrolls just far enough to show the whole row. */
  function reveal(slot: number) {
    const top = listTop.current + slot * ROW_PITCH - scrolled.get();
    // The distance to scroll: negative for a row cut off above, positive for one cut off below, 0
    // for one in full view. With a page of 600 and a pitch of 60, a top of -20 gives -20 and a top
    // of 570 gives 30.
    const hidden = Math.min(0, top) || Math.max(0, top + ROW_PITCH - pageHeight.current);
    if (hidden) page.current?.scrollTo({ y: scrolled.get() + hidden });
  }

  return (
    <Animated.ScrollView
      ref={page}
      onLayout={({ nativeEvent }) => {
        pageHeight.current = nativeEvent.layout.height;
      }}
      style={{ backgroundColor: colors.background }}
      contentContainerStyle={padding}
    >
      <Text variant="bodySm" color="textSecondary" style={{ marginBottom: layout.gutter }}>
        {t('subjects.rearrange.hint')}
      </Text>
      <View
        role="list"
        onLayout={({ nativeEvent }) => {
          listTop.current = nativeEvent.layout.y;
        }}
        style={{ height: subjects.length * ROW_PITCH }}
      >
        {subjects.map((subject, index) => (
          <DraggableSubjectRow
            key={subject}
            subject={subject}
            label={subjectLabel(subject)}
            color={subjectColors.get(subject) ?? colors.accent}
            index={index}
            order={order}
            onDrop={save}
            onStep={(by) => step(subject, by)}
          />
        ))}
      </View>
    </Animated.ScrollView>
  );
}
