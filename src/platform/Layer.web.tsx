import { type CSSProperties, useLayoutEffect, useRef } from 'react';
import type { LayerProps } from './Layer';

export function Layer({ covered, floating, children }: LayerProps) {
  const element = useRef<HTMLDivElement>(null);
  const lastFocused = useRef<HTMLElement>(null);

  // Focus moves into a new layer, and back to where it was when the layers above are gone.
  useLayoutEffect(() => {
    const layer = element.current;
    if (!layer) return;
    const focused = document.activeElement;
    const holdsFocus = layer !== focused && layer.contains(focused);
    if (covered && holdsFocus && focused instanceof HTMLElement) lastFocused.current = focused;
    layer.inert = covered;
    if (covered || holdsFocus) return;
    const target = lastFocused.current?.isConnected
      ? lastFocused.current
      : floating && (layer.querySelector<HTMLElement>('[role="dialog"]') ?? layer);
    if (target) target.focus({ preventScroll: true });
  }, [covered, floating]);

  return (
    <div ref={element} tabIndex={floating ? -1 : undefined} style={floating ? styles.floating : styles.page}>
      {children}
    </div>
  );
}

const column: CSSProperties = { display: 'flex', flexDirection: 'column', zIndex: 0, outline: 'none' };

const styles = {
  page: { ...column, position: 'relative', flex: 1, minHeight: 0 },
  floating: { ...column, position: 'absolute', inset: 0 },
} satisfies Record<string, CSSProperties>;
