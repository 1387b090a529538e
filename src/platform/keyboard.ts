import { Keyboard } from 'react-native';

/** Calls the listener with the on-screen keyboard's height once it is open, and with 0 once it is closed. */
export function onKeyboardHeight(listener: (height: number) => void): () => void {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', (event) => listener(event.endCoordinates.height)),
    Keyboard.addListener('keyboardDidHide', () => listener(0)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
