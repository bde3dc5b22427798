import { createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import type { NavigatorPair } from './navigatorPair';

/** Draws its focused route alone: the screen that is left is gone, with its timers and its state. */
function SwitchNavigator(props: Parameters<typeof useNavigationBuilder>[1]) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(TabRouter, props);
  const focused = state.routes[state.index];
  return <NavigationContent>{focused && descriptors[focused.key]?.render()}</NavigationContent>;
}

export const createSwitchNavigator = (): NavigatorPair => createNavigatorFactory(SwitchNavigator)();
