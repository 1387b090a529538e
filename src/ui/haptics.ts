import { hapticsDevice, type ImpactWeight, type NotificationKind } from '@/platform/haptics';

export const ImpactFeedbackStyle = { Light: 'light', Medium: 'medium', Heavy: 'heavy' } as const;
export type ImpactFeedbackStyle = ImpactWeight;

export const NotificationFeedbackType = { Success: 'success', Warning: 'warning', Error: 'error' } as const;
export type NotificationFeedbackType = NotificationKind;

let enabled = true;

/** The user's haptics setting: off, nothing below reaches the device. */
export function setHapticsEnabled(on: boolean): void {
  enabled = on;
}

// A device without haptic hardware refuses; no caller needs to know.
function play(haptic: () => Promise<void>): void {
  if (enabled) haptic().catch(() => {});
}

export const selectionAsync = () => play(() => hapticsDevice.selection());

export const impactAsync = (style: ImpactFeedbackStyle = 'light') => play(() => hapticsDevice.impact(style));

export const notificationAsync = (type: NotificationFeedbackType = 'success') =>
  play(() => hapticsDevice.notification(type));

export function vibrate(pattern: number | number[]): void {
  if (enabled) hapticsDevice.vibrate(pattern);
}
