/** The browser's text style makes the capitals, and leaves the text itself to search and screen readers. */
export const capitals = (text: string, _language: string): string => text;
