import type { ComponentType, ReactNode } from 'react';
import { ScreenBoundary } from './Boundary';
import { FLOW_KINDS } from './flowKinds';
import { forgetLeftRoutes } from './forgetLeftRoutes';
import { useLateMount } from './useLateMount';

interface FlowOptions<Name extends string> {
  kind?: keyof typeof FLOW_KINDS;
  initial?: Name;
  /** Options of the phone's navigator: transitions, the tab bar. */
  screenOptions?: object;
  /** Parameters that a route starts with, before it is given any. */
  initialParams?: { [Route in Name]?: object };
  /** Further properties of the navigator; top tabs need their `TabBar`. */
  navigatorProps?: object;
}

/** Called as a function, not rendered. */
const drawScreen = ({ children }: { children: ReactNode }) => <ScreenBoundary>{children}</ScreenBoundary>;

/**
 * The navigator of one branch of the route table, without a header, whose way back is the order of the visits.
 */
export function createFlow<Routes extends object>(
  routes: Routes,
  screens: { [Name in keyof Routes]: ComponentType },
  {
    kind = 'stack',
    initial,
    screenOptions,
    initialParams,
    navigatorProps,
  }: FlowOptions<keyof Routes & string> = {},
): ComponentType {
  const { Navigator, Screen } = FLOW_KINDS[kind]();
  const names = Object.keys(routes) as (keyof Routes & string)[];

  return function Flow() {
    const layout = useLateMount();
    return (
      <Navigator
        initialRouteName={initial}
        backBehavior="history"
        UNSTABLE_router={forgetLeftRoutes}
        layout={layout}
        screenLayout={drawScreen}
        screenOptions={{ headerShown: false, ...screenOptions }}
        {...navigatorProps}
      >
        {names.map(name => (
          <Screen key={name} name={name} component={screens[name]} initialParams={initialParams?.[name]} />
        ))}
      </Navigator>
    );
  };
}
