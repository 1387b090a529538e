import { createSignal } from '@/core/signal';
import type { AppSettings } from '@/store/settings';

/** Emitted when stored sessions have changed, here or through sync. */
export const sessionsChanged = createSignal();

/** Emitted when something that backup and sync upload has changed on this device. */
export const dataChanged = createSignal();

/** Emitted after the settings were read and applied to language, formats and day start. */
export const settingsLoaded = createSignal<AppSettings>();

/**
 * Emitted when the server may have new sessions of the shared timer. The value is a local instant: a pull
 * that begins then or later brings them.
 */
export const savedOnServer = createSignal<number>();
