import { useId } from 'react';

/** A gradient's id and the paint that refers to it. In a browser all drawings of the page share their ids. */
export function useGradient() {
  const id = `gradient${useId().replace(/\W/g, '')}`;
  return { id, paint: `url(#${id})` };
}
