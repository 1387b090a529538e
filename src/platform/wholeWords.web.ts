/** The page's style keeps Korean words together. */
export const wholeWords = (text: string, _language: string): string => text;
