import type { onKeyboardHeight as OnKeyboardHeight } from './keyboard';

/** Never calls the listener, because the browser itself keeps the focused field above the keyboard. */
export const onKeyboardHeight: typeof OnKeyboardHeight = () => () => {};
