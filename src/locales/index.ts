/// <reference types="expo/types" />

/** A tree of texts as lookups walk it; plural forms differ between languages. */
export interface TextTree {
  readonly [name: string]: string | TextTree;
}

// Every folder beside this file is a language. Its texts are only built once they are asked for.
const folders = require.context('.', true, /^\.\/[^/]+\/index\.ts$/);
const paths = new Map(folders.keys().map((path) => [path.split('/')[1], path]));

export function catalogueOf(language: string): TextTree | undefined {
  const path = paths.get(language);
  return path ? folders<{ catalogue: TextTree }>(path).catalogue : undefined;
}

/** Resolves to whether `catalogueOf` has the language's texts. On a phone they are all in the bundle. */
export const loadCatalogue = async (language: string): Promise<boolean> => paths.has(language);
