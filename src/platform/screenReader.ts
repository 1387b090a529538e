import { AccessibilityInfo } from 'react-native';

export interface ScreenReader {
  /** Whether it says the label that it stands on anew whenever that changes. */
  saysChanges: boolean;
  isOn(): Promise<boolean>;
  announce(text: string): void;
  /** For what a browser announces by itself: a dialog that opens, or an alert. */
  announceShown(text: string): void;
}

const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);

export const screenReader: ScreenReader = {
  saysChanges: true,
  isOn: () => AccessibilityInfo.isScreenReaderEnabled(),
  announce,
  announceShown: announce,
};
