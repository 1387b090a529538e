import { useEffect } from 'react';
import { screenReader } from '@/platform/screenReader';

/** For a dialog or an alert: says its first words as it comes up, and again when they change. */
export function useShownText(text: string | undefined): void {
  useEffect(() => {
    if (text) screenReader.announceShown(text);
  }, [text]);
}
