import { isDeviceFull } from '@/platform/room';
import type { PlainTextKey } from './i18n';

/** The text that tells why this device has refused a change: it has no room left, or else the given one. */
export const whyRefused = async (otherwise: PlainTextKey): Promise<PlainTextKey> =>
  (await isDeviceFull().catch(() => false)) ? 'misc.errorBoundary.full' : otherwise;
