import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useWindowSize } from '@/platform/windowSize';

/** The place of a menu's trigger in the window. */
export interface DropdownAnchor {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** For a control that opens a menu next to itself. The menu has to be drawn while there is an `anchor`. */
export function useAnchor() {
  const trigger = useRef<View>(null);
  const [anchor, setAnchor] = useState<DropdownAnchor>();
  // The page coordinates of `measure` start at the window's corner, like those of overlays. `measureInWindow`
  // starts below the status bar.
  const open = () =>
    trigger.current?.measure((_x, _y, width, height, x, y) => setAnchor({ x, y, width, height }));

  const follow = useEffectEvent(() => anchor && open());
  const { width, height } = useWindowSize();
  useEffect(() => void follow(), [width, height]);
  return { trigger, anchor, open, close: () => setAnchor(undefined) };
}
