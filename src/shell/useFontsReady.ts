import { useFonts } from 'expo-font';
import { useEffect, useState } from 'react';
import { textFaces } from '@/platform/textFaces';
import { iconFont } from '@/ui';

const PATIENCE_MS = 4000;

const FACES = { ...textFaces, ...iconFont };

/** True once every face is there, or once waiting longer would serve nobody. */
export function useFontsReady(): boolean {
  const [loaded, error] = useFonts(FACES);
  const [late, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return loaded || error !== null || late;
}
