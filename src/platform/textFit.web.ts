import { useLayoutEffect, useRef } from 'react';
import { type TextProps, useWindowDimensions } from 'react-native';

/** Glyphs don't shrink quite in proportion, so sizes are tried. */
const STEP = 0.025;

function shrink(line: HTMLElement, minScale: number) {
  const content = document.createRange();
  content.selectNodeContents(line);
  // A fraction of a pixel too much brings the ellipsis.
  const fits = () => content.getBoundingClientRect().width <= line.getBoundingClientRect().width + 0.02;
  if (fits()) return;
  const given = line.style.fontSize;
  const size = Number.parseFloat(getComputedStyle(line).fontSize);
  for (let scale = 1; scale > minScale && !fits(); scale -= STEP) {
    line.style.fontSize = `${size * Math.max(minScale, scale - STEP)}px`;
  }
  return () => {
    line.style.fontSize = given;
  };
}

/** On a hidden screen a line has no width yet. */
function shrinkWhenShown(line: HTMLElement, minScale: number) {
  if (line.clientWidth > 0) return shrink(line, minScale);
  let restore: (() => void) | undefined;
  const waiting = new ResizeObserver(() => {
    if (line.clientWidth === 0) return;
    waiting.disconnect();
    restore = shrink(line, minScale);
  });
  waiting.observe(line);
  return () => {
    waiting.disconnect();
    restore?.();
  };
}

export function useTextFit(text: string, minScale: number): TextProps {
  const ref = useRef<HTMLElement>(null);
  const { width } = useWindowDimensions();
  useLayoutEffect(
    () => (ref.current ? shrinkWhenShown(ref.current, minScale) : undefined),
    [text, minScale, width],
  );
  const props: TextProps & { ref: typeof ref } = { ref };
  return props;
}
