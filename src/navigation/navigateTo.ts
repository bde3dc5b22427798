import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';
import { findPath, type ParamsOf, type RouteName } from './routes';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

type AnyState = NavigationState | PartialState<NavigationState>;

/** The names of the routes in focus, from the root to the screen. */
export function focusedPath(state: AnyState | undefined): string[] {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route ? [route.name, ...focusedPath(route.state)] : [];
}

/**
 * Opens a route by its bare name from anywhere. A screen that is there already is returned to, and keeps the
 * parameters that it was not given anew.
 */
export function navigateTo<Name extends RouteName>(
  name: Name,
  ...[params]: undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>]
) {
  if (!navigationRef.isReady()) return;
  const path = findPath(name, focusedPath(navigationRef.getRootState()));
  const way = { merge: true, pop: true };
  // A flow that is opened as a whole would otherwise open the screen again that it was last asked for.
  const ownParams = { screen: undefined, ...params };
  const inner = path
    .slice(1)
    .reduceRight<object | undefined>(
      (nested, screen) => ({ screen, params: nested, initial: false, ...way }),
      ownParams,
    );
  navigationRef.dispatch(CommonActions.navigate(path[0] as string, inner, way));
}
