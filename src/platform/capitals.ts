/** A text in its language's capitals. Android's text style alone makes those of the phone's language. */
export const capitals = (text: string, language: string): string => text.toLocaleUpperCase(language);
