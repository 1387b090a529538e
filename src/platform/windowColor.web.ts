import type * as native from './windowColor';

/** Sets the colour for the browser's own bars. The page itself fills the window. */
export const colorWindow: typeof native.colorWindow = (color) => {
  document.querySelector('meta[name=theme-color]')?.setAttribute('content', color);
};
