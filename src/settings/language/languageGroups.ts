/*
 * Builds titled groups of language ids: first 'system' with the 'global' languages, then one group
 * for each region, keeping the order of `APP_LANGUAGES` within a group.
 */
import type { PlainTextKey } from '@/core/i18n';
import { APP_LANGUAGES, type AppLanguageSetting, LANGUAGE_REGIONS } from '@/core/languages';

const idsOf = (region: string) =>
  APP_LANGUAGES.filter((entry) => entry.region === region).map(({ id }) => id);

export const LANGUAGE_GROUPS: readonly { titleKey: PlainTextKey; ids: readonly AppLanguageSetting[] }[] = [
  { titleKey: 'settings.language.title', ids: ['system', ...idsOf('global')] },
  ...LANGUAGE_REGIONS.map((region) => ({
    titleKey: `settings.language.regions.${region}` as const,
    ids: idsOf(region),
  })),
];
