import { createContext, type ReactNode } from 'react';
import { createSignal } from '@/core/signal';

/** From the lowest to the highest. */
const LEVELS = ['page', 'sheet', 'dialog', 'alarm', 'gate'] as const;
export type OverlayLevel = (typeof LEVELS)[number];

export interface Overlay {
  readonly key: string;
  readonly level: OverlayLevel;
  readonly node: ReactNode;
  /** Closed already, and only fading out. */
  readonly leaving: boolean;
}

export const compareLevels = (a: OverlayLevel, b: OverlayLevel) => LEVELS.indexOf(a) - LEVELS.indexOf(b);

const changed = createSignal();
let overlays: readonly Overlay[] = [];

function replaceOverlays(next: readonly Overlay[]) {
  overlays = next;
  changed.emit();
}

export const subscribeToOverlays = changed.subscribe;
/** What lies over the page, lowest first; a new list after each change. */
export const getOverlays = () => overlays;

/** Lays something over all of its level, or re-renders it where it lies. */
export function showOverlay(key: string, level: OverlayLevel, node: ReactNode): void {
  const overlay = { key, level, node, leaving: false };
  replaceOverlays(
    overlays.some((entry) => entry.key === key)
      ? overlays.map((entry) => (entry.key === key ? overlay : entry))
      : [...overlays, overlay].sort((a, b) => compareLevels(a.level, b.level)),
  );
}

/** Takes it away, after the time that it needs to fade out. */
export function hideOverlay(key: string, fadeMs = 0): void {
  if (!fadeMs) {
    replaceOverlays(overlays.filter((entry) => entry.key !== key));
    return;
  }
  replaceOverlays(overlays.map((entry) => (entry.key === key ? { ...entry, leaving: true } : entry)));
  setTimeout(() => replaceOverlays(overlays.filter((entry) => entry.key !== key || !entry.leaving)), fadeMs);
}

/** The layer that a component is drawn in. */
export const OverlayContext = createContext<Pick<Overlay, 'level' | 'leaving'>>({
  level: 'page',
  leaving: false,
});
