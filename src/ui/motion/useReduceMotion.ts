import { useEffect, useState } from 'react';
import { motion } from '@/platform/motion';

/** Returns whether the system asks for less motion. This is false until the setting has been read. */
export function useReduceMotion(): boolean {
  const [reduced, setReduced] = useState(false);
  useEffect(() => {
    let shown = true;
    motion.isReduced().then(
      (answer) => shown && setReduced(answer),
      () => {},
    );
    const stop = motion.onChange(setReduced);
    return () => {
      shown = false;
      stop();
    };
  }, []);
  return reduced;
}
