import { type CSSProperties, useEffect, useRef } from 'react';
import type { PageProps } from './Page';

const APP_TITLE = globalThis.document?.title;

/** The focus rests on something that is still to be seen: a tab, a dialog, a field of the new page. */
function isFocusPlaced(): boolean {
  const focused = document.activeElement;
  if (!focused || focused === document.body) return false;
  return focused.checkVisibility() && !focused.closest('[aria-hidden="true"], [inert]');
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
    if (!isFocusPlaced()) lastFocused.current?.focus({ preventScroll: true });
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
    <main ref={main} aria-label={title} tabIndex={-1} inert={!current} style={FILL}>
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
