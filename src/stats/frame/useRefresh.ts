import { createContext, useEffect, useState } from 'react';
import { impactAsync } from '@/ui';
import { chartWidgets } from './WidgetPrompt';

/** The refresh indicator stays at least this long, so that it can be noticed. */
const SHORTEST_MS = 450;

export const RefreshContext = createContext({ refreshing: false, onRefresh: () => {} });

/** Pull-to-refresh, for the pages of all tabs. */
export function useRefresh(isReading: boolean, reread: () => void) {
  const [phase, setPhase] = useState<'idle' | 'pulled' | 'waited'>('idle');
  if (phase === 'waited' && !isReading) setPhase('idle');
  useEffect(() => {
    if (phase !== 'pulled') return;
    const timer = setTimeout(() => setPhase('waited'), SHORTEST_MS);
    return () => clearTimeout(timer);
  }, [phase]);

  function onRefresh() {
    if (phase !== 'idle') return;
    void impactAsync();
    setPhase('pulled');
    reread();
    chartWidgets.readCounts();
  }
  return { refreshing: phase !== 'idle', onRefresh };
}
