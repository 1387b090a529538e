import { type Ref, useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent, PressableProps as NativeProps, View } from 'react-native';
// biome-ignore lint/style/noRestrictedImports: the one place for it
import { Pressable as NativePressable } from 'react-native';
import { isFirstClick, leaveOutLift } from '@/platform/control';
import { isMeant } from './doubleTap';
import { usePresses } from './usePresses';

export interface PressableProps extends NativeProps {
  /**
   * Names what a press does. Needed if that can change under the finger, or if the next page has the same
   * control in the same place.
   */
  purpose?: string;
  ref?: Ref<View>;
}

/**
 * Adds `touchHistory`, which the type of press events lacks. A browser reports a short touch only when it
 * ends, but the history has the time when it began.
 */
type TouchEvent = GestureResponderEvent & { touchHistory?: { touchBank: { startTimeStamp: number }[] } };
type Touch = Pick<GestureResponderEvent['nativeEvent'], 'pageX' | 'pageY' | 'timestamp'>;

/** Handles presses, and ignores accidental ones (`isMeant`). */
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
      // Once a view was disabled, Android enables it only if this is `false`, not if it is missing.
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
          // `touch` is missing if the touch began on something that covered this control and disappeared
          // before the browser's click.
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
