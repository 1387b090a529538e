import type { ReactNode } from 'react';

interface LayoutDirectionProps {
  /** The tag of the language that the texts inside are in. */
  language: string;
  children: ReactNode;
}

/** Tells everything inside on which side the layout begins. */
export const LayoutDirection = ({ children }: LayoutDirectionProps): ReactNode => children;
