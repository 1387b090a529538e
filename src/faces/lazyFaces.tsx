import type { ComponentType } from 'react';
import { type LazyScript, lazyScript, useScript } from '@/core/lazyScript';

type Faces<Name extends string, Props> = Record<Name, ComponentType<Props>>;

/**
 * Faces in a script of their own. Returns what makes a component of a face's name: it draws nothing until the
 * script is there, and `Fallback` if that can't be had.
 */
export function lazyFaces<Name extends string, Props extends object>(
  fetchFaces: () => Promise<Faces<Name, Props>>,
  Fallback: ComponentType<Props>,
) {
  const script = lazyScript(fetchFaces);
  return (name: Name) => (props: Props) => (
    <LazyFace script={script} name={name} Fallback={Fallback} face={props} />
  );
}

interface LazyFaceProps<Name extends string, Props> {
  script: LazyScript<Faces<Name, Props>>;
  name: Name;
  Fallback: ComponentType<Props>;
  face: Props;
}

function LazyFace<Name extends string, Props extends object>(props: LazyFaceProps<Name, Props>) {
  const { script, name, Fallback, face } = props;
  const { loaded, failed } = useScript(script);
  if (!loaded) return failed ? <Fallback {...face} /> : null;
  const Face: ComponentType<Props> = loaded[name];
  return <Face {...face} />;
}
