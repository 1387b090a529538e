/** In a browser, `textTransform` makes the capitals. Search and screen readers get the original text. */
export const capitals = (text: string, _language: string): string => text;
