import { useLayoutEffect, useRef } from 'react';
import { type TextProps, useWindowDimensions } from 'react-native';

function shrink(line: HTMLElement, minScale: number) {
  const { clientWidth, scrollWidth } = line;
  if (scrollWidth <= clientWidth) return;
  const given = line.style.fontSize;
  // Both widths are rounded, and a fraction too much brings the ellipsis.
  const scale = Math.max(minScale, (clientWidth - 1) / scrollWidth);
  line.style.fontSize = `${Number.parseFloat(getComputedStyle(line).fontSize) * scale}px`;
  return () => {
    line.style.fontSize = given;
  };
}

export function useTextFit(text: string, minScale: number): TextProps {
  const ref = useRef<HTMLElement>(null);
  const { width } = useWindowDimensions();
  useLayoutEffect(() => (ref.current ? shrink(ref.current, minScale) : undefined), [text, minScale, width]);
  const props: TextProps & { ref: typeof ref } = { ref };
  return props;
}
