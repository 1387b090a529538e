import { AccessibilityInfo } from 'react-native';

export interface ScreenReader {
  isOn(): Promise<boolean>;
  announce(text: string): void;
}

export const screenReader: ScreenReader = {
  isOn: () => AccessibilityInfo.isScreenReaderEnabled(),
  announce: (text) => AccessibilityInfo.announceForAccessibility(text),
};
