/*
 * Wraps a scroll view in a frame that follows the finger and draws a spinner disc over the
 * content. A touch that begins at the top stores its start point, moves turn the distance from
 * there into `pulled`, from 0 to 1, and lifting the finger at a full 1 calls `onRefresh`. While
 * `refreshing` is true, the disc stays fully shown whatever the finger does.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import type { PullToRefresh as Native } from './PullToRefresh';

/** How far a finger must pull, in pixels. */
const REACH = 120;
const DISC = 40;

const touchesOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches;

function isAtTop({ currentTarget }: GestureResponderEvent): boolean {
  // The handlers sit on the frame, so its first child must be the element that scrolls.
  const scroller = (currentTarget as unknown as HTMLElement).firstElementChild;
  return (scroller?.scrollTop ?? 0) <= 0;
}

/** Replaces React Native Web's `RefreshControl`, which does nothing. Gets the scroll view as `children`. */
export const PullToRefresh: typeof Native = (props) => {
  const { refreshing, onRefresh, colors, progressBackgroundColor, style, children } = props;
  const start = useRef<{ x: number; y: number } | null>(null);
  const [pulled, setPulled] = useState(0);
  // Drives the disc's opacity and place: at 0.5 its top is at 0, at 1 it is at 40.
  const shown = refreshing ? 1 : pulled;

  function begin(event: GestureResponderEvent) {
    const touch = touchesOf(event)[0];
    start.current = touch && isAtTop(event) ? { x: touch.pageX, y: touch.pageY } : null;
  }
  function move(event: GestureResponderEvent) {
    const touch = touchesOf(event)[0];
    if (!touch || !start.current) return;
    const down = touch.pageY - start.current.y;
    const isPull = down > Math.abs(touch.pageX - start.current.x) && isAtTop(event);
    // With 60 pixels down and 20 sideways this is 0.5. From 120 down it stays exactly 1, which the
    // check on release relies on.
    setPulled(isPull ? Math.min(1, down / REACH) : 0);
  }

  return (
    <View
      style={[styles.frame, style]}
      onTouchStart={begin}
      onTouchMove={move}
      onTouchCancel={() => setPulled(0)}
      onTouchEnd={() => {
        if (pulled === 1 && !refreshing) onRefresh?.();
        setPulled(0);
      }}
    >
      {children}
      {shown > 0 && (
        <View
          style={[
            styles.disc,
            { backgroundColor: progressBackgroundColor, opacity: shown, top: (2 * shown - 1) * DISC },
          ]}
        >
          <ActivityIndicator color={colors?.[0]} animating={refreshing} hidesWhenStopped={false} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
  },
});
