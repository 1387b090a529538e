import type { RefObject } from 'react';
import type { ScrollView, ScrollViewProps, View } from 'react-native';

export interface Reveal {
  readonly horizontal?: boolean;
  /** The space to leave between the view and the scroller's edge. */
  readonly margin: number;
  readonly animated: boolean;
}

/** Scrolls just far enough to show the view. */
export function reveal(scroller: ScrollView, view: View, { horizontal, margin, animated }: Reveal): void {
  const frame = scroller.getNativeScrollRef();
  frame?.measureInWindow((frameX, frameY, frameWidth, frameHeight) =>
    view.measureInWindow((windowX, windowY) =>
      view.measureLayout(frame, (x, y, width, height) => {
        const [place, shown, size, room] = horizontal
          ? [x, windowX - frameX, width, frameWidth]
          : [y, windowY - frameY, height, frameHeight];
        const wanted = Math.max(margin, Math.min(shown, room - size - margin));
        if (wanted !== shown) scroller.scrollTo({ [horizontal ? 'x' : 'y']: place - wanted, animated });
      }),
    ),
  );
}

/** Lets a mouse scroll a horizontal scroller, with its wheel and by dragging. A finger needs no help. */
export function useMouseScrolling(_scroller: RefObject<ScrollView | null>): void {}

/**
 * Call this when a drag begins, so that releasing the mouse doesn't press the control underneath. A finger's
 * drag cancels the press by itself.
 */
export function dropClick(): void {}

/**
 * Returns a function that locks the page's scrolling while a finger drags something on it. Android's gestures
 * do that by themselves.
 */
export const useScrollLock = (): ((locked: boolean) => void) => unlocked;

const unlocked = () => {};

/**
 * For a scroller with pages side by side: calls `onRest` with its offset when a scroll has ended. Returns
 * properties for the scroller.
 */
export const useScrollRest = (
  _scroller: RefObject<ScrollView | null>,
  onRest: (x: number) => void,
): Pick<ScrollViewProps, 'onMomentumScrollEnd'> => ({
  onMomentumScrollEnd: ({ nativeEvent }) => onRest(nativeEvent.contentOffset.x),
});
