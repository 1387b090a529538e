import { type CSSProperties, type FocusEvent, type KeyboardEvent, useLayoutEffect, useRef } from 'react';
import type { LayerProps } from './Layer';

const FOCUSABLE = 'button, a[href], input, select, textarea, [tabindex]';

function isTabStop(element: HTMLElement): boolean {
  if (element.matches(FOCUSABLE)) return element.tabIndex >= 0 && !element.matches(':disabled');
  // Browsers also stop at what scrolls and holds no control, so that the arrow keys can scroll it.
  return (
    element.scrollHeight > element.clientHeight &&
    /auto|scroll/.test(getComputedStyle(element).overflowY) &&
    !element.querySelector(FOCUSABLE)
  );
}

/** Leads the Tab key round within a layer, from its last control to its first. */
function keepFocus(event: KeyboardEvent<HTMLElement>) {
  if (event.key !== 'Tab') return;
  const controls = [...event.currentTarget.querySelectorAll<HTMLElement>('*')].filter(
    (control) => isTabStop(control) && control.checkVisibility() && !control.closest('[inert]'),
  );
  const [first, last] = [controls[0], controls.at(-1)];
  const focused = document.activeElement;
  const leaves = event.shiftKey
    ? !controls.some((control) => control === focused && control !== first)
    : !last || focused === last;
  if (!leaves) return;
  event.preventDefault();
  (event.shiftKey ? last : first)?.focus();
}

/** A text field lets no key bubble up. */
function keepFocusFromField(event: KeyboardEvent<HTMLElement>) {
  if ((event.target as HTMLElement).matches('input:not([type="checkbox"]), textarea')) keepFocus(event);
}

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

  // A button that is disabled while it works has lost the focus by the time its outcome opens.
  function rememberButton({ target }: FocusEvent) {
    if (target instanceof HTMLButtonElement) lastFocused.current = target;
  }

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only leads the focus
    <div
      ref={element}
      data-floating={floating}
      tabIndex={floating ? -1 : undefined}
      onFocus={rememberButton}
      onKeyDown={floating ? keepFocus : undefined}
      onKeyDownCapture={floating ? keepFocusFromField : undefined}
      style={floating ? styles.floating : styles.page}
    >
      {children}
    </div>
  );
}

const column: CSSProperties = { display: 'flex', flexDirection: 'column', zIndex: 0, outline: 'none' };

const styles = {
  page: { ...column, position: 'relative', flex: 1, minHeight: 0 },
  floating: { ...column, position: 'absolute', inset: 0 },
} satisfies Record<string, CSSProperties>;
