import { useIsFocused } from 'expo-router';
import {
  CommonActions,
  type NavigationAction,
  type NavigationRoute,
  type NavigationState,
  type ParamListBase,
} from 'expo-router/react-navigation';
import { type ReactElement, useEffectEvent, useLayoutEffect, useState } from 'react';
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

/** The pages that all others lie upon, in their stack. */
const GROUNDS = ['(tabs)', 'index'];

/** The pages that hold what nobody else knows, as it is written or chosen there. */
const KEPT = [
  ...['(tabs)', 'sign-in', 'set-timer', 'log-session', 'feedback', 'daily-goals', 'rearrange-subjects'],
  ...['groups/new', 'groups/edit', 'groups/privacy'],
];

type Route = NavigationRoute<ParamListBase, string>;

const idOf = ({ name, params }: Pick<Route, 'name' | 'params'>) => {
  const { id = '', code = '' } = (params ?? {}) as { id?: string; code?: string };
  return [name, id, code].join(' ');
};

const isKept = ({ name }: Route) => KEPT.includes(name);
/** Without its key, which the router gives it. */
const anew = ({ name, params }: Route) => ({ name, params }) as Route;

/**
 * A page is open once: asked for again, it comes to the front as it was left, and a ground lies free. On Android no
 * page can change places with another, or it would never go away: so those above it open anew below it. Where they are
 * to be kept, it is itself opened anew. Returns nothing where nothing changes.
 */
function withoutDouble(routes: readonly Route[], page: Screen['route']): Route[] | undefined {
  const own = routes.findIndex(({ key }) => key === page.key);
  const first = routes.findLastIndex((route, index) => index < own && idOf(route) === idOf(page));
  const open = routes[first];
  if (!open) return undefined;
  const [below, between, above] = [
    routes.slice(0, first),
    routes.slice(first + 1, own),
    routes.slice(own + 1),
  ];
  const front = { ...open, params: page.params };
  if (GROUNDS.includes(page.name)) return [...below, front, ...above];
  if (!between.some(isKept)) return [...below, ...between.map(anew), front, ...above];
  return isKept(open) ? undefined : routes.filter((route) => route !== open);
}

function Once({ route, navigation, children }: Screen) {
  const [routes] = useState(() => withoutDouble(navigation.getState().routes, route));
  const settle = useEffectEvent(() => {
    if (!routes) return;
    navigation.dispatch(
      CommonActions.reset({ ...navigation.getState(), index: routes.length - 1, routes } as NavigationState),
    );
  });
  useLayoutEffect(() => settle(), []);
  return !routes || routes.some(({ key }) => key === route.key) ? children : null;
}

/** The `screenLayout` of every navigator. */
export function pageLayout(screen: Screen) {
  // These hold pages of their own.
  const hasPages = screen.route.name === '(tabs)' || screen.route.name === 'settings';
  return <Once {...screen}>{hasPages ? screen.children : <RoutePage {...screen} />}</Once>;
}
