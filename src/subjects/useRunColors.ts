import { useTheme } from '@/core/theme';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { useSubjectColors } from './useSubjectColors';

/**
 * Returns the current subject's colour, and the main colour of the screen: the subject's during a run,
 * otherwise the accent.
 */
export function useRunColors(): { subject: string; run: string } {
  const { colors } = useTheme();
  const subjectColors = useSubjectColors();
  const isRunning = useStudyTimer((state) => state.isRunning);
  const subject = useStudyTimer((state) => subjectColors.get(state.currentSubject)) ?? colors.accent;
  return { subject, run: isRunning ? subject : colors.accent };
}
