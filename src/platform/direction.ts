import { I18nManager } from 'react-native';

export interface LayoutDirection {
  /** The direction the app was started in. */
  isRtl(): boolean;
  /** Takes effect at the next start of the app's script. */
  force(rtl: boolean): void;
}

export const direction: LayoutDirection = {
  isRtl: () => I18nManager.isRTL,
  force(rtl) {
    I18nManager.allowRTL(rtl);
    I18nManager.forceRTL(rtl);
  },
};
