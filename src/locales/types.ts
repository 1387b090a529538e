import type { en } from './en';

type English = typeof en;

type PluralForm = 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';

type Paths<Tree> = {
  [Name in keyof Tree & string]: Tree[Name] extends string ? Name : `${Name}.${Paths<Tree[Name]>}`;
}[keyof Tree & string];

/** The dotted path of every text, plural forms with their ending. */
type Leaf = Paths<English>;

/** What a screen asks for: the dotted path, a plural text without its ending. */
export type TextKey = Leaf extends infer L ? (L extends `${infer Base}_${PluralForm}` ? Base : L) : never;

type At<Tree, Path extends string> = Path extends `${infer Head}.${infer Rest}`
  ? Head extends keyof Tree
    ? At<Tree[Head], Rest>
    : never
  : Path extends keyof Tree
    ? Tree[Path]
    : never;

type TextOf<Key extends string> = `${Key}_other` extends Leaf
  ? At<English, `${Key}_one`> | At<English, `${Key}_other`>
  : At<English, Key>;

type Names<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}` ? Name | Names<Rest> : never;

export type Placeholder<Key extends string> =
  Names<TextOf<Key>> | (`${Key}_other` extends Leaf ? 'count' : never);

/** A text that needs no values: what a table of labels holds. */
export type PlainTextKey = { [Key in TextKey]: [Placeholder<Key>] extends [never] ? Key : never }[TextKey];

export type TextValue = string | number;

/** The values a text needs: one for each placeholder, and `count` to choose a plural form. */
export type TextValues<Key extends string> = {
  [Name in Placeholder<Key>]: `${Key}_other` extends Leaf
    ? Name extends 'count'
      ? number
      : TextValue
    : TextValue;
};

/** The shape of one language's catalogue; English fixes it. */
export type LanguageCatalogue = Shape<English>;

type Shape<Tree> = { readonly [Name in keyof Tree]: Tree[Name] extends string ? string : Shape<Tree[Name]> };
