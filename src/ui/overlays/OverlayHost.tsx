import { usePathname } from 'expo-router';
import { type ReactNode, useSyncExternalStore } from 'react';
import { useTranslation } from '@/core/i18n';
import { Layer } from '@/platform/Layer';
import { LayoutDirection } from '@/platform/LayoutDirection';
import { AlertHost } from './AlertHost';
import { DoubleTapShield } from './DoubleTapShield';
import { getOverlays, OverlayContext, subscribeToOverlays } from './overlays';

/** Wraps all screens once, inside the theme, and draws dialogs, sheets, menus and alerts over them. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const { language } = useTranslation();
  const overlays = useSyncExternalStore(subscribeToOverlays, getOverlays, getOverlays);
  const page = usePathname();
  const open = overlays.filter((overlay) => !overlay.leaving);
  const top = open.at(-1);
  return (
    <LayoutDirection language={language}>
      <DoubleTapShield view={[page, ...open.map((overlay) => overlay.key)].join()}>
        <Layer covered={top !== undefined}>{children}</Layer>
        <AlertHost />
        {overlays.map((overlay) => (
          <Layer key={overlay.key} floating covered={overlay !== top}>
            <OverlayContext value={overlay}>{overlay.node}</OverlayContext>
          </Layer>
        ))}
      </DoubleTapShield>
    </LayoutDirection>
  );
}
