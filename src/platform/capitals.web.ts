/** The browser's text style makes the capitals, so search and screen readers get the original text. */
export const capitals = (text: string, _language: string): string => text;
