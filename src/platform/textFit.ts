import { useRef, useState } from 'react';
import { type LayoutChangeEvent, type TextProps, useWindowDimensions } from 'react-native';
import { shrinkingSize } from './shrinkingSize';

/** The least that a capital's height is of its text's size. */
const CAPITAL = 0.7;
/** How much smaller a text becomes at a time. */
const STEP = 0.1;
/** The end of a line that breaks a word. Chinese and Japanese have no spaces to break at. */
const WITHIN_WORD = /(?![\u3000-\u9fff])[\p{L}\p{M}\u200d]$/u;

/**
 * The properties that shrink a text, down to a share of its size, before it is cut. Its lines are of one length. One
 * that `shrinksFirst` takes its second line only when it couldn't be read on the first alone.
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
  // It doesn't grow with the system's text, or more would be cut.
  const smallest = minScale * fontSize * Math.min(1, fontScale);
  const widest = useRef(0);
  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent): void {
    // A cut text is itself a little wider than a shrunk one.
    if (layout.width < 1.1 * widest.current) return;
    widest.current = layout.width;
    // With more room than ever, it may fit.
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
    // Android knows of no share, and shrinks a text until nobody can read it. It also breaks a long word at any letter.
    onTextLayout({ nativeEvent: { lines } }) {
      if (minScale === 1) return;
      if (lines.some(({ capHeight }) => capHeight < CAPITAL * smallest)) setShare(onOne ? 1 : minScale);
      else if (lines.slice(0, -1).some((line) => WITHIN_WORD.test(line.text)))
        setShare(Math.max(minScale, share - STEP));
    },
    // Half a pixel to spare: React Native's rounding may tell a text that it is higher than its place.
    style: {
      // How many pixels a text has at another scale only Android knows.
      fontSize: minScale < 1 && fontScale === 1 ? shrinkingSize(size, scale) : size,
      paddingBottom: 0.5 / scale,
    },
  };
}
