import { t } from '@/core/i18n';
import { trimName } from './names';

/** The stored name of the built-in subject. */
export const DEFAULT_SUBJECT = 'All';

/**
 * Returns the name to show for a stored subject. The built-in one has the user's label or a translated name.
 */
export const subjectLabel = (name: string, customLabel?: string | null) =>
  name === DEFAULT_SUBJECT ? trimName(customLabel) || t('home.defaultSubject') : name;
