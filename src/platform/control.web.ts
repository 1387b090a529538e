import type {
  GestureResponderEvent,
  PressableProps,
  TextInputKeyPressEvent,
  TextInputProps,
  TextStyle,
  View,
  ViewProps,
} from 'react-native';
import type { ControlAction, GridSteps, SliderRange } from './control';

/**
 * React Native Web doesn't call `onPress` for Enter on a link, nor for the space bar on controls other than
 * buttons, so this does. For a button, `aria-selected` becomes `aria-pressed`.
 */
export function controlProps(props: PressableProps): PressableProps {
  const { 'aria-selected': selected, ...rest } = props;
  if (props.role === 'button') {
    const button = { ...rest, 'aria-pressed': selected };
    return button;
  }
  const key = props.role === 'link' ? 'Enter' : ' ';
  const other = {
    ...props,
    onKeyDown(event: GestureResponderEvent & { key: string; repeat: boolean }) {
      if (event.key !== key || props.disabled) return;
      event.preventDefault();
      event.stopPropagation();
      // A key that is held down presses only once.
      if (!event.repeat) props.onPress?.(event);
    },
  };
  return other;
}

export function isFirstClick({ nativeEvent }: GestureResponderEvent): boolean {
  // For a key, React Native Web passes the browser's own event, which has no `nativeEvent`. A screen reader's
  // click has `detail` 0.
  const click = nativeEvent as unknown as PointerEvent | undefined;
  return click?.detail === 0 || (click?.pointerType === 'mouse' && click.detail === 1);
}

/** The touch's own time, because a busy page gets the event late. */
export const touchBegan = () => window.event?.timeStamp ?? performance.now();

export function leaveOutLift() {
  const lifted = new AbortController();
  const options = { capture: true, passive: false, signal: lifted.signal };
  for (const name of ['touchend', 'touchcancel', 'mouseup'])
    document.addEventListener(
      name,
      (event) => {
        event.preventDefault();
        lifted.abort();
      },
      options,
    );
}

export const fieldProps = (props: TextInputProps): TextInputProps => ({
  blurOnSubmit: props.submitBehavior === 'blurAndSubmit',
  ...props,
  onFocus(event) {
    // As on a phone, the cursor starts at the end of the text.
    const field = event.target as unknown as HTMLTextAreaElement;
    if (props.autoFocus && field.selectionEnd === 0)
      field.setSelectionRange(field.value.length, field.value.length);
    props.onFocus?.(event);
  },
});

export function actionProps(actions: readonly ControlAction[]): ViewProps {
  const props = {
    tabIndex: 0 as const,
    'aria-keyshortcuts': actions.map(({ key }) => key).join(' '),
    onKeyDown(event: GestureResponderEvent & { key: string }) {
      const action = actions.find(({ key }) => key === event.key);
      if (!action) return;
      event.preventDefault();
      action.run();
    },
  };
  return props;
}

export const rangeProps = ({ value, min, max }: SliderRange): ViewProps => ({
  'aria-valuemin': min,
  'aria-valuemax': max,
  'aria-valuenow': value,
});

export function hiddenProps(hidden: boolean): ViewProps {
  const props: ViewProps & { inert: boolean } = { inert: hidden };
  return props;
}

export const clipped = 'hidden' as const;

export const holderProps = (id: string) => ({ 'aria-owns': id }) as ViewProps;

export function borrowFocus(control: View | null) {
  const lender = document.activeElement as HTMLElement | null;
  const node = control as HTMLElement | null;
  node?.focus({ preventScroll: true });
  return () => {
    const focused = document.activeElement;
    // While the control fades out, it or a neighbour may still have the focus.
    const isFree = focused === document.body || node?.parentElement?.contains(focused);
    if (isFree) lender?.focus({ preventScroll: true });
  };
}

export function isSendKey({ nativeEvent }: TextInputKeyPressEvent): boolean {
  const { keyCode, shiftKey } = nativeEvent as unknown as KeyboardEvent;
  // Enter has another `keyCode` when it confirms a word in a Chinese input method. Touch keyboards have no
  // Shift+Enter, so their Enter always starts a new line.
  return keyCode === 13 && !shiftKey && matchMedia('(pointer: fine)').matches;
}

export const growingField = { fieldSizing: 'content' } as TextStyle;

export const aboveKeyboardProps = {};

const GRID_CELLS = ':is([role="button"], [role="radio"]):not([inert] *)';

export function gridProps({ right, down }: GridSteps): ViewProps {
  const steps: Record<string, number> = {
    ArrowRight: right,
    ArrowLeft: -right,
    ArrowDown: down,
    ArrowUp: -down,
  };
  function onKeyDown(event: KeyboardEvent) {
    const cells = [...(event.currentTarget as HTMLElement).querySelectorAll<HTMLElement>(GRID_CELLS)];
    // Focuses the grid's last or first button, from which the browser moves the focus out of the grid.
    if (event.key === 'Tab') cells.at(event.shiftKey ? 0 : -1)?.focus({ preventScroll: true });
    const step = steps[event.key];
    if (!step) return;
    event.preventDefault();
    cells[cells.indexOf(event.target as HTMLElement) + step]?.focus();
  }
  return { onKeyDown } as ViewProps;
}
