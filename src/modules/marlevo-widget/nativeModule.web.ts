import { firstFrame } from '@/core/firstFrame';
import { lazyScript } from '@/core/lazyScript';
import { fetchSound } from '@/platform/audio.web';
import { loadHashes } from '@/platform/files.web';
import { storage } from '@/platform/storage';
import { ALARM_IDS, alarmUri, rawResource } from './resources';
import { createDeviceStandIn } from './standIn/device';
import type { WidgetModule } from './types';

/** Stored as "off", it takes the module away. */
const SWITCH_KEY = 'marlevo_widget_module';
/** Sent to the window, it does what its detail names as if the user had tapped a home-screen widget. */
const TAP_EVENT = 'marlevo-widget-tap';

function createModule(): WidgetModule | undefined {
  if (typeof window === 'undefined' || storage.getSync(SWITCH_KEY) === 'off') return undefined;
  const { module, widget, emit } = createDeviceStandIn({
    storage,
    staysAwake: true,
    reload: () => window.location.reload(),
  });
  window.addEventListener(TAP_EVENT, (event) => {
    const { detail } = event as CustomEvent<keyof typeof widget>;
    widget[detail]?.();
  });
  // What only Kotlin can do, a test may bring along.
  const { marlevoWidgetExtras } = window as {
    marlevoWidgetExtras?: (tell: typeof emit) => Partial<WidgetModule>;
  };
  return { ...module, ...marlevoWidgetExtras?.(emit) };
}

export const nativeModule = createModule();

const BUILT_IN_SOUNDS = [...ALARM_IDS.map(alarmUri), rawResource('focus_rain')];

// These, and the sounds on the device, play without a connection, too. The screens are fetched before them.
void firstFrame.then(() => lazyScript(() => Promise.all([loadHashes(), ...BUILT_IN_SOUNDS.map(fetchSound)])));
