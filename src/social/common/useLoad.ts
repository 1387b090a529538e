import { useEffect, useEffectEvent, useState } from 'react';

/** Loads what a page needs, once when it mounts. `retry` never rejects. */
export function useLoad<Value>(load: () => Promise<Value>) {
  const [outcome, setOutcome] = useState<{ loaded?: Value; error?: unknown }>({});
  const retry = () =>
    load().then(
      (loaded) => setOutcome({ loaded }),
      (error) => setOutcome({ error }),
    );
  const loadFirst = useEffectEvent(retry);
  useEffect(() => void loadFirst(), []);
  return { ...outcome, retry };
}
