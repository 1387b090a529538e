import type { RefObject } from 'react';
import type { ScrollView, ScrollViewProps, View } from 'react-native';

export interface Reveal {
  readonly horizontal?: boolean;
  /** The room to leave between the view and the scroller's edge. */
  readonly margin: number;
  readonly animated: boolean;
}

/** Scrolls no further than it takes to show the view. */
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

/** Lets a mouse move a horizontal scroller, by its wheel and by dragging. A finger needs no help. */
export function useMouseScrolling(_scroller: RefObject<ScrollView | null>): void {}

/** What lies under a drag is not pressed when a mouse lets go of it. A finger's drag takes the press away by itself. */
export function dropClick(): void {}

/** Gives the switch that keeps the page still while a finger drags something on it. Android's gestures do that. */
export const useScrollLock = (): ((locked: boolean) => void) => unlocked;

const unlocked = () => {};

/** Tells the offset of a scroller with pages side by side whenever it has come to rest. The result is for its props. */
export const useScrollRest = (
  _scroller: RefObject<ScrollView | null>,
  onRest: (x: number) => void,
): Pick<ScrollViewProps, 'onMomentumScrollEnd'> => ({
  onMomentumScrollEnd: ({ nativeEvent }) => onRest(nativeEvent.contentOffset.x),
});
