import type * as native from './weightedFace';

/** Chromium on Linux finds the bold cut of a fallback font only by name. Other systems pass these over. */
const FALLBACKS = 'Devanagari,Bengali,Gujarati,Tamil,Telugu,Kannada,Malayalam,Arabic,Hebrew,CJK JP'
  .split(',')
  .map((script) => `"Noto Sans ${script}"`)
  .join();

export const weightedFace: typeof native.weightedFace = (family, fontWeight) => ({
  fontFamily: `${family},${FALLBACKS}`,
  fontWeight,
});
