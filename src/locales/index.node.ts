/*
 * Serves the English texts straight from a static import, with no folder scan through
 * `require.context`, which is a bundler feature and not part of plain Node. A lookup for "en"
 * returns the catalogue at once, even before `loadCatalogue` has run, and another code such as
 * "it" yields undefined. The `TextTree` imports are type-only, so they vanish when compiled and do
 * not pull in the `require.context` call of `./index`.
 */
import { catalogue } from './en';
import type { TextTree } from './index';

export type { TextTree } from './index';

/** Unit tests speak English. */
export const catalogueOf = (language: string): TextTree | undefined =>
  language === 'en' ? catalogue : undefined;

/**
 * Nothing has to be fetched, because the English texts arrive with the import above, so the
 * promise resolves to true whatever the argument; the underscore marks the parameter as
 * deliberately unused. Staying async lets callers await it just as they do the phone and web
 * variants.
 */
export const loadCatalogue = async (_language: string) => true;
