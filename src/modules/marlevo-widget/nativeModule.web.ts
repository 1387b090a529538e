import { firstFrame } from '@/core/firstFrame';
import { lazyScript } from '@/core/lazyScript';
import { fetchSound } from '@/platform/audio.web';
import { loadHashes } from '@/platform/files.web';
import { storage } from '@/platform/storage';
import { ALARM_IDS, alarmUri, rawResource } from './resources';
import { createDeviceStandIn } from './standIn/device';
import type { WidgetModule } from './types';

function createModule(): WidgetModule | undefined {
  if (typeof window === 'undefined') return undefined;
  const { module, emit } = createDeviceStandIn({
    storage,
    staysAwake: true,
    reload: () => window.location.reload(),
  });
  // A browser test can add what only the native module can do.
  const { marlevoWidgetExtras } = window as {
    marlevoWidgetExtras?: (tell: typeof emit) => Partial<WidgetModule>;
  };
  return { ...module, ...marlevoWidgetExtras?.(emit) };
}

export const nativeModule = createModule();

const BUILT_IN_SOUNDS = [...ALARM_IDS.map(alarmUri), rawResource('focus_rain')];

// Fetches the built-in sounds, and the library that checks downloaded ones, so that both play offline. The
// screens' scripts come first.
void firstFrame.then(() => lazyScript(() => Promise.all([loadHashes(), ...BUILT_IN_SOUNDS.map(fetchSound)])));
