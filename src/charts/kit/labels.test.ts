/*
 * Checks that `narrowDuration` chooses its form by how the current language writes hours and
 * minutes.
 */
import { expect, test, vi } from 'vitest';
import { setI18nLanguage } from '@/core/i18n';
import { MINUTE_MS } from '@/core/time';
import { narrowDuration } from './labels';

// Vitest moves this call above the imports, so the factory loads the catalogues itself.
vi.mock('@/locales', async () => {
  const catalogues: Record<string, object> = {
    en: await import('@/locales/en/time'),
    ar: await import('@/locales/ar/time'),
    vi: await import('@/locales/vi/time'),
    ja: await import('@/locales/ja/time'),
  };
  return { catalogueOf: (language: string) => catalogues[language], loadCatalogue: async () => true };
});

test.each([
  ['en', '2h 5m'],
  ['ar', '2:05'],
  ['vi', '2:05'],
  ['ja', '2:05'],
] as const)('in %s, a narrow place shows 2 hours and 5 minutes as %s', (language, text) => {
  setI18nLanguage(language);
  expect(narrowDuration(125 * MINUTE_MS)).toBe(text);
});
