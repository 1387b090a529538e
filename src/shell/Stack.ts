/*
 * Makes a native stack navigator usable as a layout for file-based routes: `Stack.Screen` children
 * set options by route name, and other props, such as `UNSTABLE_router`, go to the navigator.
 */
import { withLayoutContext } from 'expo-router';
import {
  createNativeStackNavigator,
  type NativeStackNavigationEventMap,
  type NativeStackNavigationOptions,
} from 'expo-router/native-stack';
import type { ParamListBase, StackNavigationState } from 'expo-router/react-navigation';

const { Navigator } = createNativeStackNavigator();

/** Like the router's own `Stack`, which doesn't take an `UNSTABLE_router`. */
export const Stack = withLayoutContext<
  NativeStackNavigationOptions,
  typeof Navigator,
  StackNavigationState<ParamListBase>,
  NativeStackNavigationEventMap
>(Navigator);
