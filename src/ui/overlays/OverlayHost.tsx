import { type ReactNode, useSyncExternalStore } from 'react';
import { useTranslation } from '@/core/i18n';
import { Layer } from '@/platform/Layer';
import { LayoutDirection } from '@/platform/LayoutDirection';
import { AlertHost } from './AlertHost';
import { getOverlays, OverlayContext, subscribeToOverlays } from './overlays';

/** Wraps all screens once, inside the theme, and draws dialogs, sheets, menus and alerts over them. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const { language } = useTranslation();
  return (
    <LayoutDirection language={language}>
      <Layers>{children}</Layers>
    </LayoutDirection>
  );
}

/**
 * Subscribes to the overlays in place of `OverlayHost`, because whenever `LayoutDirection` renders, all views
 * inside it render too.
 */
function Layers({ children }: { children: ReactNode }) {
  const overlays = useSyncExternalStore(subscribeToOverlays, getOverlays, getOverlays);
  const top = overlays.findLast(({ leaving, hidden }) => !leaving && !hidden);
  return (
    <>
      <Layer covered={top !== undefined}>{children}</Layer>
      <AlertHost />
      {overlays.map((overlay) => (
        <Layer key={overlay.key} floating covered={overlay !== top} hidden={overlay.hidden}>
          <OverlayContext value={overlay}>{overlay.node}</OverlayContext>
        </Layer>
      ))}
    </>
  );
}
