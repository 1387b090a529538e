import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { screenReader } from '@/platform/screenReader';

/**
 * Makes a phone's screen reader say the text of a dialog or notice when it appears or changes, and when its
 * page comes back to the front.
 */
export function useShownText(text: string | undefined): void {
  const isInFront = useIsFocused();
  useEffect(() => {
    if (isInFront && text) screenReader.announceShown(text);
  }, [isInFront, text]);
}
