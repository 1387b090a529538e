import { Keyboard } from 'react-native';

/** Tells the on-screen keyboard's height once it has come up, and 0 once it has gone. */
export function onKeyboardHeight(listener: (height: number) => void): () => void {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', (event) => listener(event.endCoordinates.height)),
    Keyboard.addListener('keyboardDidHide', () => listener(0)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
