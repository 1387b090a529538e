const discard = (..._values: unknown[]): void => {};

/** Logs diagnostic messages, which begin with their area in brackets. Release builds discard them. */
export const logger: Record<'info' | 'warn' | 'error' | 'debug', typeof discard> =
  process.env.NODE_ENV === 'production'
    ? { info: discard, warn: discard, error: discard, debug: discard }
    : { info: console.info, warn: console.warn, error: console.error, debug: console.debug };
