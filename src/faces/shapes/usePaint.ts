import { useId } from 'react';

/** The id of a gradient or mask, and what refers to it. In a browser all drawings share their ids. */
export function usePaint() {
  const id = `gradient${useId().replace(/\W/g, '')}`;
  return { id, paint: `url(#${id})` };
}
