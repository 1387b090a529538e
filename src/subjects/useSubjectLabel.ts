import { useTranslation } from '@/core/i18n';
import { useSetting } from '@/timer/useSetting';
import { subjectLabel } from '@/utils/subjectLabel';

/** Returns a function that gives the name of a stored subject as the user knows it. */
export function useSubjectLabel(): (name: string) => string {
  const { t } = useTranslation();
  const custom = useSetting('default_subject_label').trim();
  const label = custom || t('home.defaultSubject');
  return (name) => subjectLabel(name, label);
}
