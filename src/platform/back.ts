import { BackHandler } from 'react-native';

/** Hands over each press of the device's back button; true keeps it from everybody else. */
export function onBackPress(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
