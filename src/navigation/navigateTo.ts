import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { focusedPath } from './focusedScreen';
import type { ParamsOf } from './routeParams';
import { findPath, type RouteName } from './routes';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** The innermost navigator in front that a path leads through, and the rest of the path. Those around it stay as they are. */
function findStart(path: string[]) {
  let state = navigationRef.getRootState() as NavigationState;
  let rest = path;
  for (;;) {
    const { name, state: inner } = state.routes[state.index] as NavigationState['routes'][number];
    // The state of a navigator that has not been mounted yet is stale.
    if (rest.length === 1 || name !== rest[0] || inner?.stale !== false) return { target: state.key, rest };
    state = inner;
    rest = rest.slice(1);
  }
}

/**
 * Opens a route by its bare name from anywhere. A screen that is there already is returned to, and keeps the
 * parameters that it was not given anew.
 */
export function navigateTo<Name extends RouteName>(
  name: Name,
  ...[params]: undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>]
) {
  returnTo(name, params);
}

/** `navigateTo` for a route that is known only at run time, as a `previousScreen`: its parameters go unchecked. */
export function returnTo(name: RouteName, params?: object) {
  if (!navigationRef.isReady()) return;
  const { target, rest } = findStart(findPath(name, focusedPath(navigationRef.getRootState())));
  const way = { merge: true, pop: true };
  // A flow that is opened as a whole would otherwise open the screen again that it was last asked for.
  const ownParams = { screen: undefined, ...params };
  const inner = rest
    .slice(1)
    .reduceRight<object | undefined>(
      (nested, screen) => ({ screen, params: nested, initial: false, ...way }),
      ownParams,
    );
  navigationRef.dispatch({ ...CommonActions.navigate(rest[0] as string, inner, way), target });
}

/** Whether the player is on this route, or on one inside it. */
export const isInFront = (name: RouteName) =>
  navigationRef.isReady() && focusedPath(navigationRef.getRootState()).includes(name);
