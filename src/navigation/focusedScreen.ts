import type { NavigationState, PartialState } from '@react-navigation/native';

type AnyState = NavigationState | PartialState<NavigationState>;

const focusedIn = (state: AnyState | undefined) => state?.routes[state.index ?? state.routes.length - 1];

/** The names of the routes in focus, from the root to the screen. */
export function focusedPath(state: AnyState | undefined): string[] {
  const route = focusedIn(state);
  return route ? [route.name, ...focusedPath(route.state)] : [];
}

/** The parameters of the screen in front; its top tabs are no screens of their own. */
export function focusedScreenParams(state: AnyState | undefined): object | undefined {
  const route = focusedIn(state);
  const inner = focusedIn(route?.state);
  return inner && !inner.name.includes('/') ? focusedScreenParams(route?.state) : route?.params;
}
