import { useId } from 'react';

/**
 * Returns the id of a gradient or mask, and the `paint` that refers to it. The id is unique, because all
 * drawings of a browser page share their ids.
 */
export function usePaint() {
  const id = `gradient${useId().replace(/\W/g, '')}`;
  return { id, paint: `url(#${id})` };
}
