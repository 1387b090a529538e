/** Returns the text in its language's capitals. Android's `textTransform` would use the phone's language. */
export const capitals = (text: string, language: string): string => text.toLocaleUpperCase(language);
