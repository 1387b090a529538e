import type { onKeyboardHeight as OnKeyboardHeight } from './keyboard';

/** The browser itself keeps the focused field above the keyboard. */
export const onKeyboardHeight: typeof OnKeyboardHeight = () => () => {};
