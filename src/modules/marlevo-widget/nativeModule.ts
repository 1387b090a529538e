import { reloadAppAsync, requireOptionalNativeModule } from 'expo';
import { storage } from '@/platform/storage';
import { createDeviceStandIn } from './standIn/device';
import type { WidgetModule } from './types';

const RETRY_MS = 2000;

// Caches the stand-in's values. On a phone nothing else writes them, and each read would be a query.
const known = new Map<string, string | null>();

/** Stores a value. While the device is full, the timer continues with `known`, and this is retried. */
function save(key: string, value: string): void {
  if (known.get(key) !== value) return;
  try {
    storage.setSync(key, value);
  } catch {
    setTimeout(save, RETRY_MS, key, value);
  }
}

const readOnce = {
  getSync(key: string) {
    if (!known.has(key)) known.set(key, storage.getSync(key));
    return known.get(key) ?? null;
  },
  setSync(key: string, value: string) {
    if (known.get(key) === value) return;
    known.set(key, value);
    save(key, value);
  },
};

export const nativeModule: WidgetModule | undefined =
  requireOptionalNativeModule<WidgetModule>('MarlevoWidget') ??
  createDeviceStandIn({ storage: readOnce, staysAwake: false, reload: reloadAppAsync }).module;
