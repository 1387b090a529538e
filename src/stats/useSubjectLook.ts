import type { SubjectLookup } from '@/charts/kit/subjects';
import { useTheme } from '@/core/theme';
import { useSubjectColors } from '@/subjects/useSubjectColors';
import { useSubjectLabel } from '@/subjects/useSubjectLabel';

/** Returns a function that gives a subject's current label and colour. */
export function useSubjectLook(): SubjectLookup {
  const { colors } = useTheme();
  const subjectColors = useSubjectColors();
  const labelOf = useSubjectLabel();
  return (name) => ({ label: labelOf(name), color: subjectColors.get(name) ?? colors.primary });
}
