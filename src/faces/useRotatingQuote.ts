import { useEffect, useState } from 'react';
import { quoteDrawer } from '@/utils/quotes';

const INTERVAL_MS = 30_000;

/** The key of the quote to show: a new one at the start of a run, and every half minute while it goes. */
export function useRotatingQuote(isRunning: boolean, enabled = true) {
  const [draw] = useState(quoteDrawer);
  const [key, setKey] = useState(draw);
  const rotates = isRunning && enabled;
  useEffect(() => {
    if (!rotates) return;
    setKey(draw());
    const timer = setInterval(() => setKey(draw()), INTERVAL_MS);
    return () => clearInterval(timer);
  }, [rotates, draw]);
  return key;
}
