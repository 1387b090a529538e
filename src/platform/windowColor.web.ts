import type * as native from './windowColor';

/** A page fills its window. */
export const colorWindow: typeof native.colorWindow = () => {};
