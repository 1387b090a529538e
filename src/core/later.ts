import { appState } from '@/platform/appState';
import { after } from './time';

/** Does the work by then, but at once when the app is left: a phone runs no timers after that. Returns what cancels it. */
export function later(ms: number, work: () => void, app = appState): () => void {
  const ends = [after(ms, end), app.subscribe((state) => state === 'background' && end())];
  const cancel = () => ends.map((stop) => stop());
  function end(): void {
    cancel();
    work();
  }
  return cancel;
}
