import { hapticsDevice, type ImpactWeight, type NotificationKind } from '@/platform/haptics';

let enabled = true;

/** Applies the user's haptics setting. While it is off, this file plays nothing. */
export function setHapticsEnabled(on: boolean): void {
  enabled = on;
}

// Ignores errors, because a device without haptic hardware rejects every call.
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
