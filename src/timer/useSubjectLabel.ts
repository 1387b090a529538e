import { useTranslation } from '@/core/i18n';
import { subjectLabel } from '@/utils/subjectLabel';
import { useStudyTimer } from './useStudyTimer';

/** The function that names a stored subject as the user knows it. */
export function useSubjectLabel(): (name: string) => string {
  const { t } = useTranslation();
  const custom = useStudyTimer((state) => state.settings.default_subject_label).trim();
  const label = custom || t('home.defaultSubject');
  return (name) => subjectLabel(name, label);
}
