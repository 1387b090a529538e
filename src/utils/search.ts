// Accents, and the vowel signs that are seldom written in Hebrew and Arabic. Marks of other scripts are kept,
// because they make another word.
const MARKS = /[\u0300-\u036f\u0591-\u05bd\u05bf-\u05c7\u064b-\u065f\u0670]/g;

/** Prepares a text for searching: case, accents, vowel signs and invisible joiners don't matter. */
export const fold = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(MARKS, '')
    .replace(/[\u200b-\u200f]/g, '')
    .replaceAll('ı', 'i')
    .replaceAll('đ', 'd')
    .normalize('NFC');
