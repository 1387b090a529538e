import type { catalogue } from './en';

type PluralForm = 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';

/** Every text with its dotted path, as pairs. */
type Leaves<Tree, Path extends string = ''> = {
  [Name in keyof Tree & string]: Tree[Name] extends string
    ? [`${Path}${Name}`, Tree[Name]]
    : Leaves<Tree[Name], `${Path}${Name}.`>;
}[keyof Tree & string];

type Leaf = Leaves<typeof catalogue>;

/** The English texts by what a screen asks for: the dotted path, a plural text without its ending. */
type Texts = { [Pair in Leaf as Pair[0] extends `${infer Base}_${PluralForm}` ? Base : Pair[0]]: Pair[1] };

type PluralKey = Leaf[0] extends infer Path ? (Path extends `${infer Base}_other` ? Base : never) : never;

export type TextKey = keyof Texts;

/** A text that needs no values: what a table of labels holds. */
export type PlainTextKey = Exclude<
  { [Key in TextKey]: Texts[Key] extends `${string}{{${string}` ? never : Key }[TextKey],
  PluralKey
>;

type Names<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}` ? Name | Names<Rest> : never;

export type TextValue = string | number;

type Placeholder<Key extends TextKey> =
  Names<Texts[Key]> | ([Extract<Key, PluralKey>] extends [never] ? never : 'count');

/**
 * The values a text needs: one for each placeholder, and `count` to choose a plural form. Of several keys, the
 * values of all.
 */
export type TextValues<Key extends TextKey> = {
  [Name in Placeholder<Key>]: Name extends 'count' ? number : TextValue;
};
