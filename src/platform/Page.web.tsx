import { type CSSProperties, type KeyboardEvent, useEffect, useRef } from 'react';
import { isScroller } from './Layer.web';
import type { PageProps } from './Page';

const APP_TITLE = globalThis.document?.title;

/** Whether the focus is on something visible, such as a tab, a dialog or a field of the new page. */
function isFocusPlaced(): boolean {
  const focused = document.activeElement;
  if (!focused || focused === document.body) return false;
  return focused.checkVisibility() && !focused.closest('[aria-hidden="true"], [inert]');
}

const SCROLL_KEYS = /^( |Page(Up|Down)|Arrow(Up|Down)|Home|End)$/;

/** Scroll keys go to the focused element, at first the page itself, so this focuses its scrollable part. */
function letScroll({ key, target, currentTarget: main }: KeyboardEvent<HTMLElement>) {
  if (target !== main || !SCROLL_KEYS.test(key)) return;
  const scroller = [...main.querySelectorAll<HTMLElement>('*')].find(isScroller);
  if (!scroller) return;
  scroller.tabIndex = -1;
  scroller.style.outline = 'none';
  scroller.focus({ preventScroll: true });
}

/**
 * The main landmark. Names the browser's tab, and takes the focus when the page opens. When the user returns,
 * it focuses the control that was used last.
 */
export function Page({ title, current, children }: PageProps) {
  const main = useRef<HTMLElement>(null);
  const lastFocused = useRef<HTMLElement>(null);

  useEffect(() => {
    if (current) document.title = title ? `${title} · ${APP_TITLE}` : APP_TITLE;
  }, [current, title]);

  useEffect(() => {
    if (!current) return;
    if (!isFocusPlaced() || document.activeElement === main.current)
      lastFocused.current?.focus({ preventScroll: true });
    if (!isFocusPlaced()) main.current?.focus({ preventScroll: true });
    // Remembers controls of the page's header, too, but not of menus, which are gone when the user returns.
    const remember = ({ target }: FocusEvent) => {
      if (target instanceof HTMLElement && !target.closest('[data-floating]') && !main.current?.inert) {
        lastFocused.current = target;
      }
    };
    document.addEventListener('focusin', remember);
    return () => document.removeEventListener('focusin', remember);
  }, [current]);

  return (
    <main ref={main} aria-label={title} tabIndex={-1} inert={!current} onKeyDown={letScroll} style={FILL}>
      {children}
    </main>
  );
}

const FILL: CSSProperties = {
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minHeight: 0,
  outline: 'none',
};
