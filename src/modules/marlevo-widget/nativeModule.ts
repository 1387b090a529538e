import { reloadAppAsync, requireOptionalNativeModule } from 'expo';
import { storage } from '@/platform/storage';
import { createDeviceStandIn } from './standIn/device';
import type { WidgetModule } from './types';

// On a phone nobody else writes the stand-in's memory, and each read would be a query.
const known = new Map<string, string | null>();

const readOnce = {
  getSync(key: string) {
    if (!known.has(key)) known.set(key, storage.getSync(key));
    return known.get(key) ?? null;
  },
  setSync(key: string, value: string) {
    if (known.get(key) !== value) storage.setSync(key, value);
    known.set(key, value);
  },
};

export const nativeModule: WidgetModule | undefined =
  requireOptionalNativeModule<WidgetModule>('MarlevoWidget') ??
  createDeviceStandIn({ storage: readOnce, staysAwake: false, reload: reloadAppAsync }).module;
