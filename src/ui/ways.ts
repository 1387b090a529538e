import { router, useNavigation, useRoute } from 'expo-router';
import { CommonActions, type NavigationState } from 'expo-router/react-navigation';
import { useEffect, useEffectEvent, useState } from 'react';

/** Goes back to the page below, or to the home tab if a link led straight to this page. */
export const goBack = () => (router.canGoBack() ? router.back() : router.replace('/'));

interface Destination {
  /** The path of the route's file. */
  pathname: `/${string}`;
  params?: { id?: string; code?: string; then?: string };
}

/** The destinations that replaced pages through `useGoOn`, by the pages' route keys. */
const successors = new Map<string, Destination>();

/**
 * Returns a function for a page that moves on by itself, for example after a wait. It replaces only that page
 * with the destination, or removes it if there is none, even if other pages are in front by then. If the
 * student has closed the page meanwhile, it does nothing.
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

/** A browser's history may lead back to a page that `useGoOn` has replaced. This replaces it again. */
export function useSuccession(): void {
  const { key } = useRoute();
  const [successor] = useState(() => successors.get(key));
  const goOn = useEffectEvent(useGoOn());
  useEffect(() => {
    // Waits until the router has noted the step back.
    if (successor) setTimeout(() => goOn(successor));
  }, [successor]);
}
