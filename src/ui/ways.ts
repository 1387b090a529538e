import { router, useNavigation, useRoute } from 'expo-router';
import { CommonActions, type NavigationState } from 'expo-router/react-navigation';
import { useEffect, useEffectEvent, useState } from 'react';

/** Leaves the page in front for the one below it; where a link led straight to the page, for the home tab. */
export const goBack = () => (router.canGoBack() ? router.back() : router.replace('/'));

interface Destination {
  /** That of the route's file. */
  pathname: `/${string}`;
  params?: { id?: string; code?: string; then?: string };
}

/** What took the place of pages that have gone on, by their keys. */
const successors = new Map<string, Destination>();

/**
 * How a page goes on by itself, as after a wait: wherever it lies by then, it alone gives way to another one, or to
 * what lies below it. One that was left meanwhile leads nowhere.
 */
export function useGoOn(): (to?: Destination) => void {
  const navigation = useNavigation<{ dispatch(act: (state: NavigationState) => object | null): void }>();
  const { key } = useRoute();
  return (to) =>
    navigation.dispatch((state) => {
      if (!state.routes.some((route) => route.key === key)) return null;
      if (to) successors.set(key, to);
      const next = to ? { name: to.pathname.slice(1), params: to.params } : [];
      const routes: { key?: string; name: string; params?: object }[] = state.routes.flatMap((route) =>
        route.key === key ? next : route,
      );
      if (routes.length === 0) routes.push({ name: state.routeNames[0]! });
      return CommonActions.reset({ ...state, index: routes.length - 1, routes } as NavigationState);
    });
}

/** A browser's history may lead back to a page as it was before it went on: then it goes on again. */
export function useSuccession(): void {
  const { key } = useRoute();
  const [successor] = useState(() => successors.get(key));
  const goOn = useEffectEvent(useGoOn());
  useEffect(() => {
    // The router first notes the step back.
    if (successor) setTimeout(() => goOn(successor));
  }, [successor]);
}
