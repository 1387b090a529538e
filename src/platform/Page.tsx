import type { ReactNode } from 'react';

export interface PageProps {
  title?: string;
  /** Whether it is the page that the user is on. */
  current: boolean;
  children: ReactNode;
}

/** A page's content. Android announces a new screen and moves the focus by itself. */
export const Page = ({ children }: PageProps): ReactNode => children;
