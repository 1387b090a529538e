import { type ReactNode, useEffect } from 'react';
import { screenReader } from './screenReader';

export interface PageProps {
  title?: string;
  /** Whether it is the page that the user is on. */
  current: boolean;
  children: ReactNode;
}

/** A page's content. To Android all pages are one window, so it says nothing of a new one by itself. */
export function Page({ title, current, children }: PageProps): ReactNode {
  useEffect(() => {
    if (!current || !title) return;
    // A screen may give itself another title as it is mounted.
    const timer = setTimeout(() => screenReader.announce(title));
    return () => clearTimeout(timer);
  }, [current, title]);
  return children;
}
