/*
 * Fits a line of text by trying font sizes in the DOM after each render, before the browser
 * paints.
 */
import { useLayoutEffect, useRef } from 'react';
import type * as native from './shrinkToFit';

/** Glyphs don't shrink quite in proportion, so sizes are tried. */
const STEP = 0.025;

function shrink(element: HTMLElement, fontSize: number, minimumFontScale: number) {
  const content = document.createRange();
  content.selectNodeContents(element);
  // The half step absorbs rounding errors, so the smallest size is tried too: a minimum of 0.9
  // gives 1, 0.975, 0.95, 0.925 and 0.9.
  for (let scale = 1; scale > minimumFontScale - STEP / 2; scale -= STEP) {
    element.style.fontSize = `${fontSize * scale}px`;
    if (content.getBoundingClientRect().width <= element.getBoundingClientRect().width + 0.02) return;
  }
}

export const useShrinkToFit: typeof native.useShrinkToFit = (fontSize, minimumFontScale) => {
  const ref = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    if (ref.current) shrink(ref.current, fontSize, minimumFontScale);
  });
  const props = { numberOfLines: 1, ref };
  return props;
};
