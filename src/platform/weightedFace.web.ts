import type * as native from './weightedFace';

/** Chromium on Linux finds a fallback font's bold variant only by name. Other systems ignore these names. */
const FALLBACKS = 'Devanagari,Bengali,Gujarati,Tamil,Telugu,Kannada,Malayalam,Arabic,Hebrew,CJK JP'
  .split(',')
  .map((script) => `"Noto Sans ${script}"`)
  .join();

export const weightedFace: typeof native.weightedFace = (family, fontWeight) => ({
  fontFamily: `${family},${FALLBACKS}`,
  fontWeight,
});
