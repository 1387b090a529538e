import { useLayoutEffect, useRef } from 'react';
import { type TextProps, useWindowDimensions } from 'react-native';

/**
 * How much smaller a text gets with each attempt, as a share of its full size. The size can't be calculated,
 * because letters don't shrink quite in proportion to it.
 */
const STEP = 0.025;

function shrink(line: HTMLElement, minScale: number, onOne: boolean) {
  const content = document.createRange();
  content.selectNodeContents(line);
  const size = Number.parseFloat(getComputedStyle(line).fontSize);
  // Less than 1 while a dialog grows to its size as it opens.
  const zoom = line.getBoundingClientRect().width / (line.offsetWidth || 1);
  function fits() {
    const [text, place] = [content.getBoundingClientRect(), line.getBoundingClientRect()];
    // A text that is a fraction of a pixel too wide gets truncated. Cut-off lines reach below the element.
    return text.width <= place.width + 0.02 * zoom && text.height <= place.height + (size / 2) * zoom;
  }
  line.style.textWrapStyle = 'balance';
  line.style.whiteSpace = onOne ? 'nowrap' : '';
  // Otherwise a word that is too wide for its line would be broken, and seem to fit.
  line.style.overflowWrap = 'normal';
  for (let scale = 1; scale > minScale && !fits(); scale -= STEP) {
    line.style.fontSize = `${size * Math.max(minScale, scale - STEP)}px`;
  }
  line.style.overflowWrap = '';
  if (!onOne || fits()) return;
  line.style.fontSize = `${size}px`;
  shrink(line, minScale, false);
}

export function useTextFit(
  text: string,
  minScale: number,
  fontSize: number,
  shrinksFirst = false,
): TextProps {
  const ref = useRef<HTMLElement>(null);
  const { width: windowWidth } = useWindowDimensions();
  useLayoutEffect(() => {
    const line = ref.current;
    if (!line) return;
    const given = `${fontSize}px`;
    let width = 0;
    let frame = 0;
    function refit() {
      // On a hidden screen, the text has no width yet.
      if (!line || line.clientWidth === width) return;
      // An opening dialog starts at scale 0, where every text seems to fit.
      if (line.clientWidth > 0 && line.getBoundingClientRect().width === 0) {
        frame = requestAnimationFrame(refit);
        return;
      }
      line.style.fontSize = given;
      shrink(line, minScale, shrinksFirst);
      width = line.clientWidth;
    }
    refit();
    const resized = new ResizeObserver(refit);
    resized.observe(line);
    return () => {
      resized.disconnect();
      cancelAnimationFrame(frame);
    };
  }, [text, minScale, fontSize, shrinksFirst, windowWidth]);
  const props: TextProps & { ref: typeof ref } = { ref, style: { fontSize } };
  return props;
}
