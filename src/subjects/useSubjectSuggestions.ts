import { useTranslation } from '@/core/i18n';
import { regionCode, regionFromLocaleTag } from '@/core/locale';
import { deviceLocale } from '@/platform/deviceLocale';
import { useSetting } from '@/timer/useSetting';
import { suggestionTexts } from '@/utils/subjectSuggestions';

/** Subject names for the user's region in the app's language, and the name field's placeholder. */
export function useSubjectSuggestions() {
  const { t } = useTranslation();
  const override = useSetting('locale_override');
  return suggestionTexts(regionFromLocaleTag(override) ?? regionCode() ?? deviceLocale().region, t);
}
