import { createSwitchNavigator } from './createSwitchNavigator';

/** In the browser every flow shows one page at a time. */
export const FLOW_KINDS = {
  switch: createSwitchNavigator,
  stack: createSwitchNavigator,
  tabs: createSwitchNavigator,
};
