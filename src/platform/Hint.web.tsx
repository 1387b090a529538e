import type { Hint as AndroidHint } from './Hint';

/** React Native Web drops `aria-description`, so this sets it on the control's element. */
export const Hint: typeof AndroidHint = ({ text }) => {
  if (!text) return null;
  const describe = (line: HTMLElement) => {
    const control = line.parentElement;
    control?.setAttribute('aria-description', text);
    return () => control?.removeAttribute('aria-description');
  };
  return <span hidden ref={describe} />;
};
