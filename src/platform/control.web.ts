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
 * The browser's toolkit leaves out a key that presses: Enter on a link, the space bar on all else but a button. And a
 * button is "pressed", never "selected".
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
      // A key that is held presses once.
      if (!event.repeat) props.onPress?.(event);
    },
  };
  return other;
}

export function isFirstClick({ nativeEvent }: GestureResponderEvent): boolean {
  // A key's event comes as the browser made it, and a screen reader's click counts as none.
  const click = nativeEvent as unknown as PointerEvent | undefined;
  return click?.detail === 0 || (click?.pointerType === 'mouse' && click.detail === 1);
}

/** A busy page is told of it later. */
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
    // As on a phone, one goes on writing at the end of the text.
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
    // While it fades out, the control or a neighbour still holds the focus.
    const isFree = focused === document.body || node?.parentElement?.contains(focused);
    if (isFree) lender?.focus({ preventScroll: true });
  };
}

export function isSendKey({ nativeEvent }: TextInputKeyPressEvent): boolean {
  const { keyCode, shiftKey } = nativeEvent as unknown as KeyboardEvent;
  // The Enter that ends the choice of a Chinese word has another code, and a touch keyboard has no Shift+Enter.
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
    // The browser then moves on from that end.
    if (event.key === 'Tab') cells.at(event.shiftKey ? 0 : -1)?.focus({ preventScroll: true });
    const step = steps[event.key];
    if (!step) return;
    event.preventDefault();
    cells[cells.indexOf(event.target as HTMLElement) + step]?.focus();
  }
  return { onKeyDown } as ViewProps;
}
