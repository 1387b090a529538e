import { type ReactNode, use, useId, useLayoutEffect } from 'react';
import { compareLevels, hideOverlay, OverlayContext, type OverlayLevel, showOverlay } from './overlays';

interface OverlayPortalProps {
  level: Exclude<OverlayLevel, 'page'>;
  /** How long the content stays to fade out, which it learns from `OverlayContext`. */
  fadeMs?: number;
  /** Stands over every page, not only over the one where it opened. So does all above the dialogs' level. */
  everywhere?: boolean;
  children: ReactNode;
}

/**
 * Draws its children over every screen, in the `OverlayHost` at the app's root. They see the app's
 * state, but nothing that a screen provides to its own subtree. While another page lies above theirs, they are
 * hidden as they are.
 */
export function OverlayPortal({ level, fadeMs, everywhere = false, children }: OverlayPortalProps) {
  const key = useId();
  const { page } = use(OverlayContext);
  const owner = everywhere || compareLevels(level, 'dialog') > 0 ? null : page;
  useLayoutEffect(() => showOverlay(key, level, children, owner), [key, level, children, owner]);
  useLayoutEffect(() => () => hideOverlay(key, fadeMs), [key, fadeMs]);
  return null;
}
