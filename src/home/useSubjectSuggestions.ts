import { useTranslation } from '@/core/i18n';
import { regionCode, regionFromLocaleTag } from '@/core/locale';
import { deviceLocale } from '@/platform/deviceLocale';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { suggestionTexts } from '@/utils/subjectSuggestions';

/** Subject names for the user's region in the app's language, and the name field's placeholder. */
export function useSubjectSuggestions() {
  const { t } = useTranslation();
  const override = useStudyTimer((state) => state.settings.locale_override);
  return suggestionTexts(regionFromLocaleTag(override) ?? regionCode() ?? deviceLocale().region, t);
}
