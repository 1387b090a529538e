import type { Hint as AndroidHint } from './Hint';

/** The browser's toolkit lets no `aria-description` through. */
export const Hint: typeof AndroidHint = ({ text }) => {
  if (!text) return null;
  const describe = (line: HTMLElement) => {
    const control = line.parentElement;
    control?.setAttribute('aria-description', text);
    return () => control?.removeAttribute('aria-description');
  };
  return <span hidden ref={describe} />;
};
