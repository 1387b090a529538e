import { useFocusEffect } from 'expo-router';
import { type Ref, useState } from 'react';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { RingCarousel, type RingCarouselHandle } from '@/faces/RingCarousel';
import { useSessionEndsAt } from '@/faces/useSessionEndsAt';
import { useRunColors } from '@/subjects/useRunColors';
import { useSubjectLabel } from '@/subjects/useSubjectLabel';
import { studyTimer } from '@/timer/device';
import { useSave } from '@/timer/saving';
import { cycleText, ringProgress, statusText } from '@/timer/selectors';
import { useSetting } from '@/timer/useSetting';
import { type StudyTimerState, useStudyTimer } from '@/timer/useStudyTimer';
import { useHomeMetrics } from './useHomeMetrics';

interface TimerRingProps {
  /** The height that the ring leaves free for parts of the tab that aren't always there. */
  spare: number;
  ref: Ref<RingCarouselHandle>;
}

/**
 * Returns the timer's state as it was when the student left the tab, or undefined while the tab is in view.
 * The ring shows that state, so that it doesn't re-render each second out of view.
 */
function useStateWhenLeft() {
  const [state, setState] = useState<StudyTimerState>();
  useFocusEffect(() => {
    setState(undefined);
    return () => setState(studyTimer.snapshots.getState());
  });
  return state;
}

/** The clock in its ring: the one part of the tab that re-renders each second of a run. */
export function TimerRing({ spare, ref }: TimerRingProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { ringSize, ringStroke } = useHomeMetrics(spare);
  const label = useSubjectLabel();
  const endsAt = useSessionEndsAt();
  const accent = useRunColors().run;
  const styleId = useSetting('ring_style');
  const save = useSave();
  const isRunning = useStudyTimer((state) => state.isRunning);
  const subject = useStudyTimer((state) => label(state.currentSubject));
  const whenLeft = useStateWhenLeft();
  const displayTime = useStudyTimer((state) => (whenLeft ?? state).displayClock);
  const progress = useStudyTimer((state) => ringProgress(whenLeft ?? state));
  const status = useStudyTimer((state) => statusText(state, t, subject));
  const cycle = useStudyTimer((state) => cycleText(state, t));
  return (
    <RingCarousel
      ref={ref}
      styleId={styleId}
      onSelect={(ring_style) => save({ ring_style })}
      size={ringSize}
      strokeWidth={ringStroke}
      isRunning={isRunning}
      displayTime={displayTime}
      progress={progress}
      statusText={status}
      subject={isRunning ? subject : undefined}
      subStatusText={[cycle, endsAt].filter(Boolean).join(' · ') || undefined}
      accent={accent}
      colors={colors}
    />
  );
}
