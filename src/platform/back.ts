import { BackHandler } from 'react-native';

/** Calls the handler when the back button is pressed. If it returns true, no earlier handler is called. */
export function onBackPress(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
