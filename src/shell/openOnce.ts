import type {
  NavigationAction,
  NavigationRoute,
  ParamListBase,
  Router,
  StackNavigationState,
} from 'expo-router/react-navigation';

type State = StackNavigationState<ParamListBase>;
type Route = NavigationRoute<ParamListBase, string>;

/** The pages that all others lie upon, in their stack. */
const GROUNDS = ['(tabs)', 'index'];

/** The pages that hold what nobody else knows, as it is written or chosen there. */
const KEPT = [
  ...['(tabs)', 'sign-in', 'set-timer', 'log-session', 'feedback', 'daily-goals', 'rearrange-subjects'],
  ...['groups/new', 'groups/edit', 'groups/privacy'],
];

const idOf = ({ name, params }: Route) => {
  const { id = '', code = '' } = (params ?? {}) as { id?: string; code?: string };
  return [name, id, code].join(' ');
};

const isKept = ({ name }: Route) => KEPT.includes(name);
/** Without its key, which the router gives it. */
const anew = ({ name, params }: Route) => ({ name, params }) as Route;

/**
 * A page is open once: asked for again, it comes to the front as it was left, and a ground lies free. On Android no
 * page can change places with another, or it would never go away: so those above it open anew below it. Where they are
 * to be kept, it is itself opened anew.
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
      // By itself, the router takes the page in front for the one that is meant if only their names are the same.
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
