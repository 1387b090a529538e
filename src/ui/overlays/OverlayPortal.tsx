import { type ReactNode, useId, useLayoutEffect } from 'react';
import { hideOverlay, type OverlayLevel, showOverlay } from './overlays';

interface OverlayPortalProps {
  level: Exclude<OverlayLevel, 'page'>;
  /** How long the content stays to fade out, which it learns from `OverlayContext`. */
  fadeMs?: number;
  children: ReactNode;
}

/**
 * Draws its children over every screen, in the `OverlayHost` at the app's root. They see the app's
 * state, but nothing that a screen provides to its own subtree.
 */
export function OverlayPortal({ level, fadeMs, children }: OverlayPortalProps) {
  const key = useId();
  useLayoutEffect(() => showOverlay(key, level, children), [key, level, children]);
  useLayoutEffect(() => () => hideOverlay(key, fadeMs), [key, fadeMs]);
  return null;
}
