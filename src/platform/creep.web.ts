import { appState } from './appState';
import type { creep as Android } from './creep';

const FRAME_MS = 16;

/** In a browser, `withTiming` runs script at every frame. This takes only as many steps as can be seen. */
export const creep: typeof Android = (value, { to, duration, grain }) => {
  const from = value.get();
  const isSeen = appState.current() === 'active';
  const steps = (isSeen && Math.ceil(Math.min(Math.abs(to - from) / grain, duration / FRAME_MS))) || 1;
  let taken = 0;
  function step(): void {
    taken += 1;
    value.set(from + ((to - from) * taken) / steps);
    if (taken === steps) clearInterval(timer);
  }
  const timer = setInterval(step, duration / steps);
  step();
  return () => clearInterval(timer);
};
