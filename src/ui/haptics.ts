import { hapticsDevice, type ImpactWeight, type NotificationKind } from '@/platform/haptics';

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

export const impactAsync = (style: ImpactWeight = 'light') => play(() => hapticsDevice.impact(style));

/** What a control plays when it is pressed. */
export type PressHaptic = 'selection' | ImpactWeight;

export const pressHaptic = (haptic: PressHaptic) =>
  haptic === 'selection' ? selectionAsync() : impactAsync(haptic);

export const notificationAsync = (type: NotificationKind = 'success') =>
  play(() => hapticsDevice.notification(type));

export function vibrate(pattern: number | number[]): void {
  if (enabled) hapticsDevice.vibrate(pattern);
}
