import { useFonts } from 'expo-font';
import { useEffect, useState } from 'react';
import { textFaces } from '@/platform/textFaces';
import { iconFont } from '@/ui';

const PATIENCE_MS = 4000;

const FACES = { ...textFaces, ...iconFont };

/** Returns true once all fonts are loaded, one has failed, or `PATIENCE_MS` is over. */
export function useFontsReady(): boolean {
  const [loaded, error] = useFonts(FACES);
  const [late, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return loaded || error !== null || late;
}
