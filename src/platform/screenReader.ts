import { AccessibilityInfo } from 'react-native';

export interface ScreenReader {
  /** Whether the screen reader reads the focused element's label again whenever the label changes. */
  saysChanges: boolean;
  isOn(): Promise<boolean>;
  announce(text: string): void;
  /** Announces a dialog or an alert that has appeared. Browsers do that by themselves. */
  announceShown(text: string): void;
}

const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);

export const screenReader: ScreenReader = {
  saysChanges: true,
  isOn: () => AccessibilityInfo.isScreenReaderEnabled(),
  announce,
  announceShown: announce,
};
