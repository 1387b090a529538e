import { useTheme } from '@/core/theme';
import { useSetting } from '@/timer/useSetting';
import { type SubjectColorMap, subjectColorMap } from '@/utils/subjectColors';

/** Returns the colour of every subject in the current theme. It is the same map until one of them changes. */
export function useSubjectColors(): SubjectColorMap {
  const { theme } = useTheme();
  const subjects = useSetting('subjects');
  const stored = useSetting('subject_colors');
  return subjectColorMap(subjects, stored, theme);
}
