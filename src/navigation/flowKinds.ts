import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStackNavigator } from '@react-navigation/stack';
import { createSwitchNavigator } from './createSwitchNavigator';
import type { NavigatorPair } from './navigatorPair';

/** How a flow shows its routes. `stack` and `tabs` are what a phone is used to. */
export const FLOW_KINDS = {
  switch: () => createSwitchNavigator(),
  stack: () => createStackNavigator() as unknown as NavigatorPair,
  tabs: () => createBottomTabNavigator() as unknown as NavigatorPair,
};
