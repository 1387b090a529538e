import { useState } from 'react';

/**
 * Returns whether work is running, and a function that runs work unless some already is. The work has to
 * handle its own errors.
 */
export function useBusy(): [boolean, (work: () => Promise<unknown>) => void] {
  const [isBusy, setBusy] = useState(false);
  function run(work: () => Promise<unknown>): void {
    if (isBusy) return;
    setBusy(true);
    void work().finally(() => setBusy(false));
  }
  return [isBusy, run];
}
