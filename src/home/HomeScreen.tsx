/*
 * Puts the home tab together and decides which of its dialogs is open. The timer's running flag
 * drives the layout: a run folds the goal card and the subjects away and brings in the focus aids.
 * The ring scrolls together with the fold, while the quote and the controls stay below the scroll
 * view.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { layout } from '@/core/tokens';
import type { RingCarouselHandle } from '@/faces/RingCarousel';
import { FocusSoundSheet } from '@/focus/sounds/FocusSoundSheet';
import { DailyGoalModal } from '@/goals/DailyGoalModal';
import { AddSubjectDialog, EMPTY_DRAFT } from '@/subjects/AddSubjectDialog';
import { useSetting } from '@/timer/useSetting';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { Fold, OverAnyPage, selectionAsync } from '@/ui';
import { freeSubjectColors, paletteColorAt } from '@/utils/subjectColors';
import { SessionComplete } from './celebration/SessionComplete';
import { Controls, TIP_HEIGHT } from './controls/Controls';
import { usePomodoroTip } from './controls/usePomodoroTip';
import { FocusAids } from './FocusAids';
import { GoalCard } from './GoalCard';
import { HomeHeader } from './HomeHeader';
import { OverflowMenu } from './menu/OverflowMenu';
import { useMenuEntries } from './menu/useMenuEntries';
import { Quote } from './Quote';
import { SubjectRow } from './SubjectRow';
import { TimerRing } from './TimerRing';
import { useHomeMetrics } from './useHomeMetrics';
import { Washes } from './Washes';

/** The home tab: the timer and all that belongs to starting it. */
export function HomeScreen() {
  const { gutter, bodyTop, bodyBottom, sectionMarginTop, sectionMarginBottom, isSideBySide } =
    useHomeMetrics();
  const isRunning = useStudyTimer((state) => state.isRunning);
  // The two columns hold only before a run. Once the fold closes, the ring needs the full width
  // again.
  const isRow = isSideBySide && !isRunning;
  // Shared by two parts: the controls get the tip itself, and the ring leaves TIP_HEIGHT free
  // while the tip is news.
  const tip = usePomodoroTip();
  const ring = useRef<RingCarouselHandle>(null);
  // One value for all four dialogs, so two can't be open at once. Undefined means none, and
  // setting another name swaps them in one step.
  const [dialog, setDialog] = useState<'menu' | 'goal' | 'subject' | 'sound'>();
  const close = () => setDialog(undefined);

  const subjects = useSetting('subjects');
  const stored = useSetting('subject_colors');
  // Kept here and not cleared by `close`, so what was typed is still there when the chip opens the
  // dialog again. Only the colour and the error are renewed then.
  const [draft, setDraft] = useState(EMPTY_DRAFT);
  const addSubject = () => {
    // Takes the first colour that is still free. If none is left, the list is empty and the
    // default steps in, the palette's first colour.
    const [color = paletteColorAt(0)] = freeSubjectColors(stored, subjects);
    setDraft((before) => ({ ...before, color, error: '' }));
    setDialog('subject');
  };

  // An entry overwrites 'menu' with its own dialog, so the menu closes as that dialog opens.
  const entries = useMenuEntries({
    pickSound: () => setDialog('sound'),
    setGoal: () => setDialog('goal'),
    addSubject: () => setDialog('subject'),
  });
  const openMenu = () => {
    selectionAsync();
    setDialog('menu');
  };

  // The scroll view's negative margin cancels the body's gutter, so its content must add the
  // gutter again: once on the container in a row, otherwise on the fold and the ring separately.
  return (
    <View
      style={styles.fill}
      // Any touch shows the ring's arrows. `false` passes it on to the control under the finger.
      onStartShouldSetResponderCapture={() => {
        // The capture phase asks this view before its children, so touches that land on a button
        // count too. The ref is null until the ring is mounted, hence the optional call.
        ring.current?.reveal();
        return false;
      }}
    >
      <Washes />
      <HomeHeader onMore={openMenu} />
      {isRunning && <FocusAids onPickSound={() => setDialog('sound')} />}
      <View
        style={[styles.fill, { paddingTop: bodyTop, paddingHorizontal: gutter, paddingBottom: bodyBottom }]}
      >
        {/* Scrolls if the window is too low. It is as wide as the window, because the row of subjects is. */}
        <ScrollView
          showsVerticalScrollIndicator={false}
          style={{ marginHorizontal: -gutter }}
          contentContainerStyle={[styles.whole, isRow && [styles.row, { paddingHorizontal: gutter }]]}
        >
          <Fold open={!isRunning} rise={20} style={isRow ? styles.fill : { paddingHorizontal: gutter }}>
            <View style={{ paddingTop: sectionMarginTop, paddingBottom: sectionMarginBottom }}>
              <GoalCard onPress={() => setDialog('goal')} />
              <SubjectRow isAdding={dialog === 'subject'} onAdd={addSubject} />
            </View>
          </Fold>
          <View style={[styles.ring, isRow ? styles.beside : { paddingHorizontal: gutter }]}>
            <TimerRing ref={ring} spare={tip.isNews ? TIP_HEIGHT : 0} />
          </View>
        </ScrollView>
        <Quote />
        <Controls tip={tip} />
      </View>
      <OverflowMenu visible={dialog === 'menu'} onClose={close} groups={entries} />
      <DailyGoalModal visible={dialog === 'goal'} onClose={close} />
      <AddSubjectDialog visible={dialog === 'subject'} draft={draft} onChange={setDraft} onClose={close} />
      <FocusSoundSheet visible={dialog === 'sound'} onClose={close} />
      <OverAnyPage>
        <SessionComplete />
      </OverAnyPage>
    </View>
  );
}

/**
 * `whole` lets the content fill a high window, which gives the ring room to be centred, and still
 * outgrow a low one. In a row, `beside` holds the ring at 45% and the fold's flex takes the rest.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  whole: { flexGrow: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  beside: { flexGrow: 0, alignSelf: 'stretch', width: '45%', paddingHorizontal: layout.gutter },
  // Clips the ring's glow, or the page could be scrolled to it.
  ring: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
