import { isDeviceFull } from '@/platform/room';
import type { PlainTextKey } from './i18n';

/** Returns the text for a change that wasn't saved: the device is full, or else the given text. */
export const whyRefused = async (otherwise: PlainTextKey): Promise<PlainTextKey> =>
  (await isDeviceFull().catch(() => false)) ? 'misc.errorBoundary.full' : otherwise;
