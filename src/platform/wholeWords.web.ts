/** The page's style keeps them together. */
export const wholeWords = (text: string, _language: string): string => text;
