import { type ReactNode, use, useId, useLayoutEffect } from 'react';
import { NO_PAGE, OverlayContext, openPage, showPage } from './overlays';

/** Holds a page's content. Dialogs, sheets and menus that are opened in it belong to this page. */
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

/**
 * Dialogs and sheets inside it belong to the page that is in front when they open, not to the page that
 * renders them.
 */
export const OverAnyPage = ({ children }: { children: ReactNode }) => (
  <OverlayContext value={NO_PAGE}>{children}</OverlayContext>
);

/**
 * Renders its children only while the page, or the dialog over it, is in front. For components that change
 * the system's bars or the screen.
 */
export const WhileInFront = ({ children }: { children: ReactNode }) =>
  use(OverlayContext).hidden ? null : children;
