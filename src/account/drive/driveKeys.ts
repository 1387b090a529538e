/** "true" while automatic backup is on. */
export const DRIVE_ENABLED_KEY = 'sync_enabled';
/** The `exportedAt` of the copy that this device last wrote or merged. */
export const DRIVE_LAST_AT_KEY = 'sync_last_at';
/** When the last successful drive sync ended. */
export const DRIVE_LAST_CHECK_KEY = 'sync_last_check';
/** "true" if local data has changed since the last successful drive sync began. */
export const DRIVE_DIRTY_KEY = 'sync_dirty';
/** The email address of the Google account whose drive this device last used. */
export const DRIVE_OWNER_KEY = 'sync_account';
/** The settings that this device and the copy shared after the last drive sync, as text. */
export const DRIVE_SETTINGS_KEY = 'sync_settings_snapshot';
/** How often each device has written the copy, as far as this device knows. */
export const DRIVE_WRITERS_KEY = 'sync_writers';
