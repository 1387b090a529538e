/// <reference types="expo/types" />
import { catalogue as english } from './en';
import type { TextTree } from './index';

export type { TextTree } from './index';

// English stands in for every missing text; each other language is a script of its own.
const folders = require.context('.', true, /^\.\/(?!en\/)[^/]+\/index\.ts$/, 'lazy');
const loaded = new Map<string, TextTree>([['en', english]]);

export const catalogueOf = (language: string): TextTree | undefined => loaded.get(language);

export async function loadCatalogue(language: string): Promise<boolean> {
  if (loaded.has(language)) return true;
  try {
    const { catalogue } = await folders<Promise<{ catalogue: TextTree }>>(`./${language}/index.ts`);
    loaded.set(language, catalogue);
    return true;
  } catch {
    return false;
  }
}
