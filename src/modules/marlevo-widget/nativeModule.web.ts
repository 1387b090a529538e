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
