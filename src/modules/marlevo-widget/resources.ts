import { buildValues } from '@/platform/buildValues';

/** The address of a sound that is built into the app (`public/sounds/`). */
export const rawResource = (name: string) => `android.resource://${buildValues.applicationId}/raw/${name}`;

export const ALARM_IDS = ['beep', 'chime', 'pulse', 'siren', 'digital'] as const;

export type AlarmId = (typeof ALARM_IDS)[number];

export const alarmUri = (id: AlarmId) => rawResource(`alarm_${id}`);
