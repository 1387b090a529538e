const discard = (..._values: unknown[]): void => {};

/** Diagnostic messages of the whole app; they begin with a bracketed area. Release builds discard them. */
export const logger: Record<'info' | 'warn' | 'error' | 'debug', typeof discard> =
  process.env.NODE_ENV === 'production'
    ? { info: discard, warn: discard, error: discard, debug: discard }
    : { info: console.info, warn: console.warn, error: console.error, debug: console.debug };
