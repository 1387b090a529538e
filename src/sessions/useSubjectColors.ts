import { useTheme } from '@/core/theme';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { type SubjectColorMap, subjectColorMap } from '@/utils/subjectColors';

/** The colour of every subject on the current theme; the same map until one of them changes. */
export function useSubjectColors(): SubjectColorMap {
  const { theme } = useTheme();
  const subjects = useStudyTimer((state) => state.settings.subjects);
  const stored = useStudyTimer((state) => state.settings.subject_colors);
  return subjectColorMap(subjects, stored, theme);
}
