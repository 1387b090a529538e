import type { ReactNode } from 'react';

/** Put inside a control, describes it to screen readers. On Android `accessibilityHint` does that. */
export const Hint = (_: { text: string | undefined }): ReactNode => null;
