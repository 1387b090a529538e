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
  /** "increment" and "decrement" need no label. Without a name the phone's screen reader doesn't offer it. */
  name?: string;
  label?: string;
  /** The browser's key for it. */
  key: string;
  run: () => void;
}

/** A pressable control's properties as the device needs them. */
export const controlProps = (props: PressableProps): PressableProps => props;

/** Whether the browser, which counts a mouse's clicks, says that this one begins anew. */
export const isFirstClick = (_press: GestureResponderEvent): boolean => false;

/** When the touch began whose gesture is just beginning, by the clock of `performance.now`. */
export const touchBegan = (): number => {
  'worklet';
  return performance.now();
};

/** To be called when a control is held: in the browser, the finger's lifting would press what has opened under it. */
export const leaveOutLift = () => {};

/** A text field's properties as the device needs them. One that submits keeps the focus: its text may be refused. */
export const fieldProps = (props: TextInputProps): TextInputProps =>
  props.onSubmitEditing && !props.multiline ? { submitBehavior: 'submit', ...props } : props;

/** Offers the actions to the phone's screen reader, in the browser to the keyboard. */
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

/** Where a slider stands, beside its text. The phone's screen reader would say both, this one in whole numbers. */
export const rangeProps = (_range: SliderRange): ViewProps => ({});

/** Takes a part of the screen out of reach of touches, keys and screen readers while it is hidden. */
export const hiddenProps = (hidden: boolean): ViewProps => ({
  pointerEvents: hidden ? 'none' : 'auto',
  'aria-hidden': hidden,
  importantForAccessibility: hidden ? 'no-hide-descendants' : 'auto',
});

/**
 * The `overflow` of a view that is lower than its content at times. Within "hidden", a phone lays text out no taller
 * than the view.
 */
export const clipped: 'scroll' | 'hidden' = 'scroll';

/** For a view that holds something, to the browser's screen readers, which is drawn within a button. */
export const holderProps = (_id: string): ViewProps => ({});

/** Moves the browser's focus to a control. The result gives it back once that is gone, unless it has moved on. */
export const borrowFocus = (_control: View | null) => () => {};

/** Whether a key pressed in a field of several lines sends them: Enter in the browser, where Shift+Enter begins a line. */
export const isSendKey = (_event: TextInputKeyPressEvent): boolean => false;

/** Lets a multi-line field grow with its text. */
export const growingField: TextStyle = {};

/** For a list above a field: taps reach its rows while the keyboard is up. */
export const aboveKeyboardProps: Pick<ScrollViewProps, 'keyboardShouldPersistTaps'> = {
  keyboardShouldPersistTaps: 'handled',
};

/** How many buttons on, in a grid's order, the neighbours to the right and below are. */
export interface GridSteps {
  right: number;
  down: number;
}

/** For a grid of many buttons. In the browser the arrow keys move within it, and the tab key leaves it. */
export const gridProps = (_steps: GridSteps): ViewProps => ({});
