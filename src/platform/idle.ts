/** Resolves when the app has nothing more urgent to do, but after 2 seconds at the latest. */
export const idle = () =>
  new Promise<void>((resolve) => {
    // Safari and Node have no idle callbacks.
    if (typeof requestIdleCallback === 'function') requestIdleCallback(() => resolve(), { timeout: 2000 });
    else setTimeout(resolve, 50);
  });

const FRAME_PATIENCE_MS = 200;

/**
 * Resolves once what has just mounted is drawn, or after a short while, because nothing is drawn in the
 * background.
 */
export const painted = () =>
  new Promise<void>((resolve) => {
    requestAnimationFrame(() => setTimeout(resolve));
    setTimeout(resolve, FRAME_PATIENCE_MS);
  });
