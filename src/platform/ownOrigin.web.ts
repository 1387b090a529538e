/**
 * Undefined where there is no `location`, as in Node.js.
 */
export const ownOrigin: string | undefined = globalThis.location?.origin;
