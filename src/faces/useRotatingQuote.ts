import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { appState } from '@/platform/appState';
import { quoteDrawer } from '@/utils/quotes';

const INTERVAL_MS = 30_000;

/**
 * Returns the text key of the quote to show. The quote changes only during a run: when the run starts, when
 * the page comes back into view, and every half minute while the page is in view.
 */
export function useRotatingQuote(isRunning: boolean) {
  const [draw] = useState(quoteDrawer);
  const [key, setKey] = useState(draw);
  const rotates = useIsFocused() && isRunning;
  useEffect(() => {
    if (!rotates) return;
    setKey(draw());
    const timer = setInterval(() => appState.current() === 'active' && setKey(draw()), INTERVAL_MS);
    return () => clearInterval(timer);
  }, [rotates, draw]);
  return key;
}
