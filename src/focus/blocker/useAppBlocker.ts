import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { track } from '@/core/analytics';
import { widgetBridge } from '@/modules/marlevo-widget';
import { appState } from '@/platform/appState';
import { createBlockerControl } from './blockerControl';

/** Returns the app blocker's state, and the functions with which a screen changes it. */
export function useAppBlocker() {
  const [control] = useState(() => createBlockerControl(widgetBridge, track));
  useEffect(() => appState.subscribe((state) => state === 'active' && control.returned()), [control]);
  return { ...control, ...useStore(control.view) };
}
