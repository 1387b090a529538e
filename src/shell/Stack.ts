import { withLayoutContext } from 'expo-router';
import {
  createNativeStackNavigator,
  type NativeStackNavigationEventMap,
  type NativeStackNavigationOptions,
} from 'expo-router/native-stack';
import type { ParamListBase, StackNavigationState } from 'expo-router/react-navigation';

const { Navigator } = createNativeStackNavigator();

/** As the router's own `Stack`, which takes no `UNSTABLE_router`. */
export const Stack = withLayoutContext<
  NativeStackNavigationOptions,
  typeof Navigator,
  StackNavigationState<ParamListBase>,
  NativeStackNavigationEventMap
>(Navigator);
