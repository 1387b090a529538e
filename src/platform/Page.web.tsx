import { type CSSProperties, type KeyboardEvent, useEffect, useRef } from 'react';
import { isScroller } from './Layer.web';
import type { PageProps } from './Page';

const APP_TITLE = globalThis.document?.title;

/** The focus rests on something that is still to be seen: a tab, a dialog, a field of the new page. */
function isFocusPlaced(): boolean {
  const focused = document.activeElement;
  if (!focused || focused === document.body) return false;
  return focused.checkVisibility() && !focused.closest('[aria-hidden="true"], [inert]');
}

const SCROLL_KEYS = /^( |Page(Up|Down)|Arrow(Up|Down)|Home|End)$/;

/** A browser scrolls what holds the focus, and a page that was just opened holds it itself: its content takes over. */
function letScroll({ key, target, currentTarget: main }: KeyboardEvent<HTMLElement>) {
  if (target !== main || !SCROLL_KEYS.test(key)) return;
  const scroller = [...main.querySelectorAll<HTMLElement>('*')].find(isScroller);
  if (!scroller) return;
  scroller.tabIndex = -1;
  scroller.style.outline = 'none';
  scroller.focus({ preventScroll: true });
}

/** The main landmark. It names the browser's tab, takes the focus, and gives it back to what led away. */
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
    // Its header lies outside of it; a menu is gone by the time the user returns.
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
