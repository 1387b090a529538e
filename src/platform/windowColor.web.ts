import type * as native from './windowColor';

/** A page fills its window, but the browser may colour its own bars. */
export const colorWindow: typeof native.colorWindow = (color) => {
  document.querySelector('meta[name=theme-color]')?.setAttribute('content', color);
};
