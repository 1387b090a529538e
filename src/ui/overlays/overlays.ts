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
  /** The page over which it opened. Undefined for an overlay that is shown over all pages. */
  readonly page?: string;
  /** Whether another page is in front of `page`. */
  readonly hidden: boolean;
}

export const compareLevels = (a: OverlayLevel, b: OverlayLevel) => LEVELS.indexOf(a) - LEVELS.indexOf(b);

const changed = createSignal();
let overlays: readonly Overlay[] = [];
const openPages = new Set<string>();
let pageInFront: string | undefined;

function replaceOverlays(wanted: readonly Overlay[]) {
  const next = wanted.map((overlay) => {
    const hidden = overlay.page !== undefined && overlay.page !== pageInFront;
    return hidden === overlay.hidden ? overlay : { ...overlay, hidden };
  });
  if (next.length === overlays.length && next.every((overlay, index) => overlay === overlays[index])) return;
  overlays = next;
  changed.emit();
}

/** Registers an open page. Returns the function to call when it has closed. */
export function openPage(page: string): () => void {
  openPages.add(page);
  return () => void openPages.delete(page);
}

/** Called when a page comes to the front. Overlays whose page has closed meanwhile are moved to this one. */
export function showPage(page: string): void {
  pageInFront = page;
  const isLeft = (overlay: Overlay) => overlay.page !== undefined && !openPages.has(overlay.page);
  replaceOverlays(overlays.map((overlay) => (isLeft(overlay) ? { ...overlay, page } : overlay)));
}

export const subscribeToOverlays = changed.subscribe;
/** Returns all overlays, from the lowest to the highest. Every change creates a new array. */
export const getOverlays = () => overlays;

/**
 * Shows an overlay above all others of its level, or updates it in its place. It belongs to `page`, by
 * default the one in front. With null, it is shown over all pages.
 */
export function showOverlay(
  key: string,
  level: OverlayLevel,
  node: ReactNode,
  page: string | null = pageInFront ?? null,
): void {
  const known = overlays.find((entry) => entry.key === key);
  const overlay = { hidden: false, page: page ?? undefined, ...known, key, level, node, leaving: false };
  replaceOverlays(
    known
      ? overlays.map((entry) => (entry === known ? overlay : entry))
      : [...overlays, overlay].sort((a, b) => compareLevels(a.level, b.level)),
  );
}

/** Removes an overlay, after the time that it needs to fade out. */
export function hideOverlay(key: string, fadeMs = 0): void {
  if (!fadeMs || overlays.some((entry) => entry.key === key && entry.hidden)) {
    replaceOverlays(overlays.filter((entry) => entry.key !== key));
    return;
  }
  replaceOverlays(overlays.map((entry) => (entry.key === key ? { ...entry, leaving: true } : entry)));
  setTimeout(() => replaceOverlays(overlays.filter((entry) => entry.key !== key || !entry.leaving)), fadeMs);
}

export const NO_PAGE = { level: 'page', leaving: false, hidden: false } as const;

/** The page or overlay in which a component is drawn. */
export const OverlayContext = createContext<Pick<Overlay, 'level' | 'leaving' | 'page' | 'hidden'>>(NO_PAGE);
