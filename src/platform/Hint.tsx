import type { ReactNode } from 'react';

/** Within a control, describes it to screen readers. On Android its `accessibilityHint` does that by itself. */
export const Hint = (_: { text: string | undefined }): ReactNode => null;
