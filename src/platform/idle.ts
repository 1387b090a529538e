/** Resolves when the app has nothing more urgent to do. */
export const idle = () =>
  new Promise<void>((resolve) => {
    // Safari and Node have no idle callbacks.
    if (typeof requestIdleCallback === 'function') requestIdleCallback(() => resolve(), { timeout: 2000 });
    else setTimeout(resolve, 50);
  });
