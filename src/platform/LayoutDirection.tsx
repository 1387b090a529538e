import type { ReactNode } from 'react';

/** Tells everything inside on which side the layout begins. */
export const LayoutDirection = ({ children }: { children: ReactNode }): ReactNode => children;
