import type { ReactNode } from 'react';

/** In a browser, describes its parent control to screen readers. On Android `accessibilityHint` does that. */
export const Hint = (_: { text: string | undefined }): ReactNode => null;
