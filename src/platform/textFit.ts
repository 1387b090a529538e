import { useRef, useState } from 'react';
import { type LayoutChangeEvent, type TextProps, useWindowDimensions } from 'react-native';
import { shrinkingSize } from './shrinkingSize';

/** A capital letter is at least this tall, as a share of its font size. */
const CAPITAL = 0.7;
/** How much smaller a text gets with each attempt, as a share of its full size. */
const STEP = 0.1;
/** Matches a line that ends within a word. Not for Chinese and Japanese, which have no spaces to break at. */
const WITHIN_WORD = /(?![\u3000-\u9fff])[\p{L}\p{M}\u200d]$/u;

/**
 * Returns properties that shrink a text, down to `minScale` of its size, before it is truncated, and that
 * balance its lines. With `shrinksFirst`, it wraps only if it would be too small to read on one line.
 */
export function useTextFit(
  text: string,
  minScale: number,
  fontSize: number,
  shrinksFirst = false,
): TextProps {
  const { width, fontScale, scale } = useWindowDimensions();
  const here = `${width} ${fontSize} ${text}`;
  const whole = { here, share: 1, onOne: shrinksFirst };
  const [fit, setFit] = useState(whole);
  const { share, onOne } = fit.here === here ? fit : whole;
  const setShare = (next: number) => setFit({ here, share: next, onOne: false });
  // Doesn't grow with the system's font size, or more of the text would be truncated.
  const smallest = minScale * fontSize * Math.min(1, fontScale);
  const widest = useRef(0);
  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent): void {
    // Ignores a slightly larger width, because a truncated text is itself a little wider than a shrunk one.
    if (layout.width < 1.1 * widest.current) return;
    widest.current = layout.width;
    // There is more room than ever before, so the text may fit.
    if (share < 1) setFit(whole);
  }
  if (share < 1 && share === minScale)
    return { allowFontScaling: false, onLayout, style: { fontSize: smallest } };
  const size = share * fontSize;
  return {
    onLayout,
    adjustsFontSizeToFit: minScale < 1,
    textBreakStrategy: 'balanced',
    ...(onOne && { numberOfLines: 1 }),
    // Limits the shrinking: Android would make a text unreadably small, and break a long word at any letter.
    onTextLayout({ nativeEvent: { lines } }) {
      if (minScale === 1) return;
      if (lines.some(({ capHeight }) => capHeight < CAPITAL * smallest)) setShare(onOne ? 1 : minScale);
      else if (lines.slice(0, -1).some((line) => WITHIN_WORD.test(line.text)))
        setShare(Math.max(minScale, share - STEP));
    },
    style: {
      // `shrinkingSize` needs the text's size in pixels, which only Android knows unless the system's font
      // size is the default.
      fontSize: minScale < 1 && fontScale === 1 ? shrinkingSize(size, scale) : size,
      // Half a pixel to spare, or React Native's rounding may make a text seem taller than its view.
      paddingBottom: 0.5 / scale,
    },
  };
}
