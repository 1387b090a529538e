const discard = (..._values: unknown[]): void => {};

/** Diagnostic messages of the whole app. They begin with a bracketed area and go nowhere. */
export const logger = { info: discard, warn: discard, error: discard, debug: discard };
