// Accents, and the vowels that Hebrew and Arabic seldom write. In other scripts, marks make other words.
const MARKS = /[\u0300-\u036f\u0591-\u05bd\u05bf-\u05c7\u064b-\u065f\u0670]/g;

/** Makes alike what is typed alike: letters with and without marks, and words with and without joiners. */
export const fold = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(MARKS, '')
    .replace(/[\u200b-\u200f]/g, '')
    .replaceAll('ı', 'i')
    .replaceAll('đ', 'd')
    .normalize('NFC');
