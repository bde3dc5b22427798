import { CommonActions, createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { focusedPath } from './focusedScreen';
import type { ParamsOf } from './routeParams';
import { findPath, type RouteName } from './routes';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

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

/** Whether the player is on this route, or on one inside it. */
export const isInFront = (name: RouteName) =>
  navigationRef.isReady() && focusedPath(navigationRef.getRootState()).includes(name);
