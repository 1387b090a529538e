import type {
  GestureResponderEvent,
  PressableProps,
  ScrollViewProps,
  TextInputKeyPressEvent,
  TextInputProps,
  TextStyle,
  View,
  ViewProps,
} from 'react-native';

/** Something a control does besides being pressed. */
export interface ControlAction {
  /** "increment" and "decrement" need no label. Phones' screen readers offer no action without a name. */
  name?: string;
  label?: string;
  /** The key that runs the action in a browser. */
  key: string;
  run: () => void;
}

/** Adapts a pressable control's properties to the device. */
export const controlProps = (props: PressableProps): PressableProps => props;

/**
 * Whether this press is the first click of a mouse, or a click by a browser's screen reader. False for
 * touches, keys and the second click of a double-click.
 */
export const isFirstClick = (_press: GestureResponderEvent): boolean => false;

/** Called when a gesture begins. Returns when its touch began, on the clock of `performance.now`. */
export const touchBegan = (): number => {
  'worklet';
  return performance.now();
};

/** Call this on a long press, or lifting the finger in a browser would press what has opened under it. */
export const leaveOutLift = () => {};

/**
 * Adapts a text field's properties. By default, a field keeps the focus when its text is submitted, because
 * the text may be refused.
 */
export const fieldProps = (props: TextInputProps): TextInputProps =>
  props.onSubmitEditing && !props.multiline ? { submitBehavior: 'submit', ...props } : props;

/** Offers the actions to the phone's screen reader, or to the keyboard in a browser. */
export const actionProps = (actions: readonly ControlAction[]): ViewProps => ({
  accessible: true,
  accessibilityActions: actions.flatMap(({ name, label }) => (name ? { name, label } : [])),
  onAccessibilityAction: ({ nativeEvent }) =>
    actions.find(({ name }) => name === nativeEvent.actionName)?.run(),
});

export interface SliderRange {
  value: number;
  min: number;
  max: number;
}

/**
 * Gives a browser's screen reader the slider's value. Not used on a phone, which would say it in whole
 * numbers, in addition to the slider's text.
 */
export const rangeProps = (_range: SliderRange): ViewProps => ({});

/** Takes a part of the screen out of reach of touches, keys and screen readers while it is hidden. */
export const hiddenProps = (hidden: boolean): ViewProps => ({
  pointerEvents: hidden ? 'none' : 'auto',
  'aria-hidden': hidden,
  importantForAccessibility: hidden ? 'no-hide-descendants' : 'auto',
});

/**
 * The `overflow` of a view that is sometimes less tall than its content. With "hidden", a phone lays out text
 * no taller than the view, so a text that unfolds would be measured without its last lines.
 */
export const clipped: 'scroll' | 'hidden' = 'scroll';

/**
 * For an empty view. Lets browsers' screen readers find the element with this id there, because they miss it
 * inside the button where it is drawn.
 */
export const holderProps = (_id: string): ViewProps => ({});

/**
 * In a browser, moves the focus to a control. The returned function gives it back, unless the focus has moved
 * elsewhere since.
 */
export const borrowFocus = (_control: View | null) => () => {};

/**
 * Whether a key pressed in a multi-line field sends the text. Only Enter in a browser does. With Shift, or on
 * a touch keyboard, it starts a new line.
 */
export const isSendKey = (_event: TextInputKeyPressEvent): boolean => false;

/** Lets a multi-line field grow with its text. */
export const growingField: TextStyle = {};

/** For a list above a field: taps reach its rows while the keyboard is up. */
export const aboveKeyboardProps: Pick<ScrollViewProps, 'keyboardShouldPersistTaps'> = {
  keyboardShouldPersistTaps: 'handled',
};

/** How many buttons further, in the grid's order, the neighbours to the right and below are. */
export interface GridSteps {
  right: number;
  down: number;
}

/** For a grid of many buttons. In the browser the arrow keys move within it, and the tab key leaves it. */
export const gridProps = (_steps: GridSteps): ViewProps => ({});
