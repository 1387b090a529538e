/** Keeps Korean words together with invisible joiners: Android would break a line after any syllable. */
export const wholeWords = (text: string, language: string): string =>
  language === 'ko' ? text.replace(/[가-힣](?=[가-힣])/g, '$&\u200d') : text;
