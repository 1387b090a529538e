import { use, useLayoutEffect, useReducer, useRef } from 'react';
import { OverlayContext } from './overlays/overlays';

/**
 * Returns a function that runs a control's press handler. It ignores presses until the last one's promise has
 * settled and its result is on the screen, and in a dialog that has closed and is only fading out.
 */
export function usePresses() {
  const { leaving } = use(OverlayContext);
  const isUnderWay = useRef(false);
  const [shown, show] = useReducer((count: number) => count + 1, 0);
  useLayoutEffect(() => {
    isUnderWay.current = false;
  }, [shown]);
  return (press: () => unknown): void => {
    if (leaving || isUnderWay.current) return;
    const work = press();
    if (!(work instanceof Promise)) return;
    isUnderWay.current = true;
    void work.finally(show);
  };
}
