import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { screenReader } from '@/platform/screenReader';

/** For a dialog or an alert: says its first words when it comes to the front, and again when they change. */
export function useShownText(text: string | undefined): void {
  const isInFront = useIsFocused();
  useEffect(() => {
    if (isInFront && text) screenReader.announceShown(text);
  }, [isInFront, text]);
}
