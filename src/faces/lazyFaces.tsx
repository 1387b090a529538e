import type { ComponentType } from 'react';
import { type LazyScript, lazyScript, useScript } from '@/core/lazyScript';

type Faces<Name extends string, Props> = Record<Name, ComponentType<Props>>;

/**
 * For faces in a script of their own. Returns a function that turns a face's name into a component, which
 * shows nothing until the script is loaded, and `Fallback` if it can't be loaded.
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
