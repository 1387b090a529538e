/*
 * Wraps the content of a page with its title and whether it has the focus. A route that contains a
 * navigator is passed through unwrapped, because the inner navigator wraps its own pages.
 */
import { useIsFocused } from 'expo-router';
import type { ReactElement } from 'react';
import { Page } from '@/platform/Page';
import { PageLayer, useSuccession } from '@/ui';

interface Screen {
  route: { name: string };
  options: { title?: string };
  children: ReactElement;
}

/**
 * A separate component, so its hooks run only for wrapped pages.
 */
function RoutePage({ options, children }: Screen) {
  const current = useIsFocused();
  useSuccession();
  return (
    <PageLayer current={current}>
      <Page title={options.title} current={current}>
        {children}
      </Page>
    </PageLayer>
  );
}

/** The `screenLayout` of every navigator. */
export function pageLayout(screen: Screen) {
  // These routes contain other pages.
  const hasPages = screen.route.name === '(tabs)' || screen.route.name === 'settings';
  return hasPages ? screen.children : <RoutePage {...screen} />;
}
