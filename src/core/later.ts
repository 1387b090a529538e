import { appState } from '@/platform/appState';
import { after } from './time';

/**
 * Runs the work after `ms`, or when the app goes to the background, where a phone runs no timers. Returns a
 * function that cancels it.
 */
export function later(ms: number, work: () => void, app = appState): () => void {
  const ends = [after(ms, end), app.subscribe((state) => state === 'background' && end())];
  const cancel = () => ends.map((stop) => stop());
  function end(): void {
    cancel();
    work();
  }
  return cancel;
}
