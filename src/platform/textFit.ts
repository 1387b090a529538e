import { useRef, useState } from 'react';
import { type LayoutChangeEvent, type TextProps, useWindowDimensions } from 'react-native';

/** The least that a capital's height is of its text's size. */
const CAPITAL = 0.7;

/** The properties that shrink a text, down to a share of its size, before it is cut. Its lines are of one length. */
export function useTextFit(text: string, minScale: number, fontSize: number): TextProps {
  const { width, fontScale, scale } = useWindowDimensions();
  const here = `${width} ${fontSize} ${text}`;
  const [tooLong, setTooLong] = useState<string>();
  // It doesn't grow with the system's text, or more would be cut.
  const smallest = minScale * fontSize * Math.min(1, fontScale);
  const isTooLong = tooLong === here;
  const widest = useRef(0);
  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent): void {
    // A cut text is itself a little wider than a shrunk one.
    if (layout.width < 1.1 * widest.current) return;
    widest.current = layout.width;
    // With more room than ever, it may fit.
    if (isTooLong) setTooLong(undefined);
  }
  if (isTooLong) return { allowFontScaling: false, onLayout, style: { fontSize: smallest } };
  return {
    onLayout,
    adjustsFontSizeToFit: minScale < 1,
    textBreakStrategy: 'balanced',
    // Android knows of no share, and shrinks a text until nobody can read it.
    onTextLayout({ nativeEvent: { lines } }) {
      if (minScale < 1 && lines.some(({ capHeight }) => capHeight < CAPITAL * smallest)) setTooLong(here);
    },
    // Half a pixel to spare: React Native's rounding may tell a text that it is higher than its place.
    style: { fontSize, paddingBottom: 0.5 / scale },
  };
}
