import type {
  NavigationAction,
  NavigationRoute,
  ParamListBase,
  Router,
  StackNavigationState,
} from 'expo-router/react-navigation';

type State = StackNavigationState<ParamListBase>;
type Route = NavigationRoute<ParamListBase, string>;

/** The lowest page of each stack. */
const GROUNDS = ['(tabs)', 'index'];

/** Pages with something typed or chosen that is stored nowhere else yet. */
const KEPT = [
  ...['(tabs)', 'sign-in', 'set-timer', 'log-session', 'feedback', 'daily-goals', 'rearrange-subjects'],
  ...['groups/new', 'groups/edit', 'groups/privacy'],
];

const idOf = ({ name, params }: Route) => {
  const { id = '', code = '' } = (params ?? {}) as { id?: string; code?: string };
  return [name, id, code].join(' ');
};

const isKept = ({ name }: Route) => KEPT.includes(name);
/** Without the key: the router adds a new one, so the page starts anew. */
const anew = ({ name, params }: Route) => ({ name, params }) as Route;

/**
 * Keeps each page open only once: if it is opened again, it comes to the front as it was left. If it is one
 * of the `GROUNDS`, all pages above it close.
 *
 * On Android, React Native never removes a page that has changed places with another. So the pages that were
 * above the opened one start anew below it. If one of them has to be kept, the opened page itself starts anew
 * at the front instead, and its old version closes, unless that has to be kept too.
 */
function withoutDouble(routes: Route[], before: Route[]): Route[] {
  const own = routes.findLastIndex(({ key }) => !before.some((route) => route.key === key));
  const page = routes[own];
  if (!page) return routes;
  const isSame = (route: Route) => route !== page && idOf(route) === idOf(page);
  const above = routes.slice(own + 1);
  if (above.some(isSame)) return routes.filter((route) => route !== page);
  const first = routes.findLastIndex(isSame);
  const open = routes[first];
  const front = { ...(open ?? page), params: page.params };
  if (GROUNDS.includes(page.name)) return [front, ...above];
  if (!open) return routes;
  const between = routes.slice(first + 1, own);
  if (!between.some(isKept)) return [...routes.slice(0, first), ...between.map(anew), front, ...above];
  return isKept(open) ? routes : routes.filter((route) => route !== open);
}

/** For the `UNSTABLE_router` of every stack. */
export function openOnce<Action extends NavigationAction>(router: Router<State, Action>) {
  return {
    getStateForAction(state: State, action: Action, options: Parameters<typeof router.getStateForAction>[2]) {
      // `NAVIGATE` would reuse the page in front if it has the same name, even with another id.
      const type = action.type === 'NAVIGATE' ? 'PUSH' : action.type;
      const next = router.getStateForAction(state, { ...action, type }, options);
      if (!next) return null;
      const routes = withoutDouble(next.routes as Route[], state.routes);
      if (routes === next.routes) return next;
      const payload = { ...next, routes, index: routes.length - 1 };
      return router.getStateForAction(state, { ...action, type: 'RESET', payload }, options);
    },
  };
}
