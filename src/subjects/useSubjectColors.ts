import { useTheme } from '@/core/theme';
import { useSetting } from '@/timer/useSetting';
import { type SubjectColorMap, subjectColorMap } from '@/utils/subjectColors';

/** The colour of every subject on the current theme; the same map until one of them changes. */
export function useSubjectColors(): SubjectColorMap {
  const { theme } = useTheme();
  const subjects = useSetting('subjects');
  const stored = useSetting('subject_colors');
  return subjectColorMap(subjects, stored, theme);
}
