import { type Ref, useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent, PressableProps as NativeProps, View } from 'react-native';
// biome-ignore lint/style/noRestrictedImports: the one place for it
import { Pressable as NativePressable } from 'react-native';
import { isFirstClick, leaveOutLift } from '@/platform/control';
import { isMeant } from './doubleTap';
import { usePresses } from './usePresses';

export interface PressableProps extends NativeProps {
  /** What it is pressed for, where that changes under the finger or the next page has the same control there. */
  purpose?: string;
  ref?: Ref<View>;
}

/** As toolkits hand it over. A browser's tells of a short touch only as it ends, but keeps when it began. */
type TouchEvent = GestureResponderEvent & { touchHistory?: { touchBank: { startTimeStamp: number }[] } };
type Touch = Pick<GestureResponderEvent['nativeEvent'], 'pageX' | 'pageY' | 'timestamp'>;

/** Takes presses, and leaves out those that have met it by chance. */
export function Pressable({ purpose, ...props }: PressableProps) {
  const { onPressIn, onPress, onLongPress } = props;
  const touch = useRef<Touch>(undefined);
  const shownAt = useRef(0);
  const carryOut = usePresses();
  useLayoutEffect(() => {
    shownAt.current = performance.now();
  }, [purpose]);
  return (
    <NativePressable
      {...props}
      // Android takes a view for disabled until it is told otherwise.
      aria-disabled={props['aria-disabled'] ?? false}
      onPressIn={(event: TouchEvent) => {
        const { pageX, pageY, identifier, timestamp } = event.nativeEvent;
        const began = event.touchHistory?.touchBank[Number(identifier)]?.startTimeStamp;
        touch.current = { pageX, pageY, timestamp: began ?? timestamp };
        onPressIn?.(event);
      }}
      onLongPress={
        onLongPress &&
        ((event) => {
          leaveOutLift();
          onLongPress(event);
        })
      }
      onPress={
        onPress &&
        ((event) => {
          // What lay over it may have gone between the touch and the browser's click.
          const from: Partial<Touch> = touch.current ?? event?.nativeEvent ?? {};
          const { pageX: x, pageY: y, timestamp: began = performance.now() } = from;
          touch.current = undefined;
          const press = { control: touch, purpose: purpose ?? touch, x, y, began, shownAt: shownAt.current };
          if (isMeant({ ...press, isFirst: isFirstClick(event) })) carryOut(() => onPress(event));
        })
      }
    />
  );
}
