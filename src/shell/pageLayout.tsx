import { useIsFocused } from 'expo-router';
import { CommonActions, type NavigationAction, type NavigationState } from 'expo-router/react-navigation';
import { type ReactElement, useLayoutEffect } from 'react';
import { Page } from '@/platform/Page';
import { PageLayer, useSuccession } from '@/ui';

interface Screen {
  route: { key: string; name: string; params?: object };
  navigation: { getState(): NavigationState; dispatch(action: NavigationAction): void };
  options: { title?: string };
  children: ReactElement;
}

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

/** There is one set of tabs: whoever asks for one of them on a page above it is led back down. */
function TabsPage({ route, navigation, children }: Screen) {
  const { routes, ...state } = navigation.getState();
  const index = routes.findIndex(({ name }) => name === route.name);
  const tabs = routes[index];
  const isAbove = tabs !== undefined && tabs.key !== route.key;
  useLayoutEffect(() => {
    if (!isAbove) return;
    const below = [...routes.slice(0, index), { ...tabs, params: route.params }];
    navigation.dispatch(CommonActions.reset({ ...state, index, routes: below }));
  });
  return isAbove ? null : children;
}

/** The `screenLayout` of every navigator. */
export function pageLayout(screen: Screen) {
  // These hold pages of their own.
  if (screen.route.name === 'settings') return screen.children;
  if (screen.route.name === '(tabs)') return <TabsPage {...screen} />;
  return <RoutePage {...screen} />;
}
