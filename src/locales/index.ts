import { en } from './en';

/** A tree of texts as lookups walk it; plural forms differ between languages. */
export interface TextTree {
  readonly [name: string]: string | TextTree;
}

/** Every language's catalogue, read when it is first asked for, so that only those in use are built. */
export const resources: { readonly [language: string]: TextTree | undefined } = {
  get en() {
    return en;
  },
};
