import { useIsFocused } from 'expo-router';
import type { ReactElement } from 'react';
import { Page } from '@/platform/Page';

/** The routes that hold a navigator, and so pages of their own. */
const NAVIGATORS = ['(tabs)', 'settings'];

interface Screen {
  route: { name: string };
  options: { title?: string };
  children: ReactElement;
}

function RoutePage({ options, children }: Screen) {
  return (
    <Page title={options.title} current={useIsFocused()}>
      {children}
    </Page>
  );
}

/** The `screenLayout` of every navigator. */
export const pageLayout = (screen: Screen) =>
  NAVIGATORS.includes(screen.route.name) ? screen.children : <RoutePage {...screen} />;
