import { type ReactNode, use, useId, useLayoutEffect } from 'react';
import { compareLevels, hideOverlay, OverlayContext, type OverlayLevel, showOverlay } from './overlays';

interface OverlayPortalProps {
  level: Exclude<OverlayLevel, 'page'>;
  /** How long the content stays mounted to fade out, once `leaving` in `OverlayContext` is true. */
  fadeMs?: number;
  /** Shows the content over every page, not only over its own. Levels above `dialog` always do so. */
  everywhere?: boolean;
  children: ReactNode;
}

/**
 * Draws its children over every screen, in the `OverlayHost` at the app's root. They get the app's contexts,
 * but none that a screen provides to its own subtree. While another page is in front of theirs, they are
 * hidden and keep their state.
 */
export function OverlayPortal({ level, fadeMs, everywhere = false, children }: OverlayPortalProps) {
  const key = useId();
  const { page } = use(OverlayContext);
  const owner = everywhere || compareLevels(level, 'dialog') > 0 ? null : page;
  useLayoutEffect(() => showOverlay(key, level, children, owner), [key, level, children, owner]);
  useLayoutEffect(() => () => hideOverlay(key, fadeMs), [key, fadeMs]);
  return null;
}
