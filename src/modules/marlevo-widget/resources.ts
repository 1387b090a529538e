import { buildValues } from '@/platform/buildValues';

/** The address of a sound that is built into the app (`public/sounds/`). */
export const rawResource = (name: string) => `android.resource://${buildValues.applicationId}/raw/${name}`;

export const ALARM_IDS = ['beep', 'chime', 'pulse', 'siren', 'digital'] as const;

type AlarmId = (typeof ALARM_IDS)[number];

/** The stand-in's default: only the native module can ring the device's own tone at the alarm volume. */
export const DEFAULT_ALARM: AlarmId = 'chime';

export const alarmUri = (id: AlarmId) => rawResource(`alarm_${id}`);
