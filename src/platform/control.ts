import type { PressableProps, ViewProps } from 'react-native';

/** A pressable control's properties as the device needs them. */
export const controlProps = (props: PressableProps): PressableProps => props;

/** Takes a part of the screen out of reach of touches, keys and screen readers while it is hidden. */
export const hiddenProps = (hidden: boolean): ViewProps => ({
  pointerEvents: hidden ? 'none' : 'auto',
  'aria-hidden': hidden,
  importantForAccessibility: hidden ? 'no-hide-descendants' : 'auto',
});
