import type { ReactNode } from 'react';

interface LayoutDirectionProps {
  /** The language tag of the texts inside. */
  language: string;
  children: ReactNode;
}

/** Sets the direction and the language of everything inside. Only browsers need this. */
export const LayoutDirection = ({ children }: LayoutDirectionProps): ReactNode => children;
