import { AccessibilityInfo } from 'react-native';

/** The system's reduced-motion setting. */
export interface MotionSetting {
  isReduced(): Promise<boolean>;
  /** Calls the listener with each new value until the returned function is called. */
  onChange(listener: (reduced: boolean) => void): () => void;
}

export const motion: MotionSetting = {
  isReduced: () => AccessibilityInfo.isReduceMotionEnabled(),
  onChange(listener) {
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', listener);
    return () => subscription.remove();
  },
};
