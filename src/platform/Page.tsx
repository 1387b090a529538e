import { type ReactNode, useEffect } from 'react';
import { screenReader } from './screenReader';

export interface PageProps {
  title?: string;
  /** Whether the user is on this page. */
  current: boolean;
  children: ReactNode;
}

/** A page's content. Announces its title, because Android doesn't: to Android, all pages are one window. */
export function Page({ title, current, children }: PageProps): ReactNode {
  useEffect(() => {
    if (!current || !title) return;
    // Waits, because a screen may still change its title while it mounts.
    const timer = setTimeout(() => screenReader.announce(title));
    return () => clearTimeout(timer);
  }, [current, title]);
  return children;
}
