import { type ReactNode, use, useId, useLayoutEffect } from 'react';
import { NO_PAGE, OverlayContext, openPage, showPage } from './overlays';

/** Holds a page's content, and ties to the page what opens over it. */
export function PageLayer({ current, children }: { current: boolean; children: ReactNode }) {
  const page = useId();
  useLayoutEffect(() => openPage(page), [page]);
  useLayoutEffect(() => (current ? showPage(page) : undefined), [page, current]);
  return (
    <OverlayContext value={{ level: 'page', leaving: false, page, hidden: !current }}>
      {children}
    </OverlayContext>
  );
}

/** What opens in it belongs to the page that is then in front, not to the one that holds it. */
export const OverAnyPage = ({ children }: { children: ReactNode }) => (
  <OverlayContext value={NO_PAGE}>{children}</OverlayContext>
);

/** What a page, or a dialog over it, does to the system's bars and to the screen: only while it is in front. */
export const WhileInFront = ({ children }: { children: ReactNode }) =>
  use(OverlayContext).hidden ? null : children;
