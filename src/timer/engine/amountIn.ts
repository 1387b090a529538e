/** Reads a whole number that a key or the widget state stores as text. Returns 0 if there is none. */
export const amountIn = (text: string | null | undefined) =>
  Math.max(0, Number.parseInt(text ?? '', 10) || 0);
