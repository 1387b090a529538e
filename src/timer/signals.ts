import { createSignal } from '@/core/signal';
import type { AppSettings } from '@/store/settings';

/** Stored sessions changed, here or through sync. */
export const sessionsChanged = createSignal();

/** Something that backup and sync carry was changed on this device. */
export const dataChanged = createSignal();

/** The settings were read, and language, formats and day start follow them. */
export const settingsLoaded = createSignal<AppSettings>();

/** The server has sessions of the shared timer that a pull from this local instant on will bring. */
export const savedOnServer = createSignal<number>();
