/*
 * Translates the app's own names for impacts and notifications into the library's styles, and
 * sends free patterns to the vibration motor instead.
 */
import * as Haptics from 'expo-haptics';
import { Vibration } from 'react-native';

export type ImpactWeight = 'light' | 'medium' | 'heavy';
export type NotificationKind = 'success' | 'warning' | 'error';

export interface HapticsDevice {
  selection(): Promise<void>;
  impact(weight: ImpactWeight): Promise<void>;
  notification(kind: NotificationKind): Promise<void>;
  /** `pattern` is a time in milliseconds, or a list of alternating pauses and vibrations. */
  vibrate(pattern: number | number[]): void;
}

/**
 * The keys must cover every `ImpactWeight`, since `impact` looks the style up without a fallback.
 */
const IMPACTS = {
  light: Haptics.ImpactFeedbackStyle.Light,
  medium: Haptics.ImpactFeedbackStyle.Medium,
  heavy: Haptics.ImpactFeedbackStyle.Heavy,
};
const NOTIFICATIONS = {
  success: Haptics.NotificationFeedbackType.Success,
  warning: Haptics.NotificationFeedbackType.Warning,
  error: Haptics.NotificationFeedbackType.Error,
};

export const hapticsDevice: HapticsDevice = {
  selection: () => Haptics.selectionAsync(),
  impact: (weight) => Haptics.impactAsync(IMPACTS[weight]),
  notification: (kind) => Haptics.notificationAsync(NOTIFICATIONS[kind]),
  // In a list the first number is a pause: [0, 100, 50, 100] vibrates at once for 100 ms, pauses
  // for 50 and vibrates for 100 again.
  vibrate: (pattern) => Vibration.vibrate(pattern),
};
