import { useState } from 'react';

/** Whether the work that was handed to the second member is still running. The work handles its own failures. */
export function useBusy(): [boolean, (work: () => Promise<unknown>) => void] {
  const [isBusy, setBusy] = useState(false);
  function run(work: () => Promise<unknown>): void {
    if (isBusy) return;
    setBusy(true);
    void work().finally(() => setBusy(false));
  }
  return [isBusy, run];
}
