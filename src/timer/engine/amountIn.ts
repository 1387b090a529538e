/** A whole number that a key or the widget state holds as text; 0 for none. */
export const amountIn = (text: string | null | undefined) =>
  Math.max(0, Number.parseInt(text ?? '', 10) || 0);
