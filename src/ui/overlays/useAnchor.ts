import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useWindowSize } from '@/platform/windowSize';

/** Where a menu's trigger stands in the window. */
export interface DropdownAnchor {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** For a control that opens a menu at its own place: the menu is drawn as long as there is an anchor. */
export function useAnchor() {
  const trigger = useRef<View>(null);
  const [anchor, setAnchor] = useState<DropdownAnchor>();
  // Like the overlays, the page counts from the window's corner; `measureInWindow` counts from below the status bar.
  const open = () =>
    trigger.current?.measure((_x, _y, width, height, x, y) => setAnchor({ x, y, width, height }));

  const follow = useEffectEvent(() => anchor && open());
  const { width, height } = useWindowSize();
  useEffect(() => void follow(), [width, height]);
  return { trigger, anchor, open, close: () => setAnchor(undefined) };
}
