import { use, useLayoutEffect, useReducer, useRef } from 'react';
import { OverlayContext } from './overlays/overlays';

/**
 * For one control: carries out no press while the last one is under way, which it is until the screen shows what it
 * has done, and none in a dialog that has closed and only fades out.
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
