import { createSwitchNavigator } from './createSwitchNavigator';
import { createTopTabNavigator } from './createTopTabNavigator';

/** In the browser every flow but the top tabs shows one page at a time. */
export const FLOW_KINDS = {
  switch: createSwitchNavigator,
  slide: createSwitchNavigator,
  topTabs: createTopTabNavigator,
  stack: createSwitchNavigator,
  tabs: createSwitchNavigator,
};
