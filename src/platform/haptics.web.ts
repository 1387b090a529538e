import type { HapticsDevice } from './haptics';

const pulse = (pattern: number | number[]) => {
  // Desktop browsers can't vibrate, and browsers refuse it before the user has touched the page.
  if (globalThis.navigator?.userActivation?.hasBeenActive) navigator.vibrate?.(pattern);
};

const IMPACT_MS = { light: 10, medium: 20, heavy: 35 };
const PATTERNS = { success: [20, 80, 30], warning: [30, 100, 30], error: [30, 60, 30, 60, 40] };

export const hapticsDevice: HapticsDevice = {
  selection: async () => pulse(8),
  impact: async (weight) => pulse(IMPACT_MS[weight]),
  notification: async (kind) => pulse(PATTERNS[kind]),
  // The phone's patterns begin with a pause, the browser's with a vibration.
  vibrate: (pattern) => pulse(Array.isArray(pattern) ? [0, ...pattern] : pattern),
};
