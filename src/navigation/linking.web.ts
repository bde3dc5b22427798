import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { focusedPath } from './focusedScreen';

/**
 * The address names the screen, and nothing else: parameters can hold a password, a token or a function. It
 * never chooses the first screen, for the start-up decides where a player goes.
 */
export const linking: LinkingOptions<ParamListBase> = {
  prefixes: [],
  getPathFromState: state => `/${focusedPath(state).join('/')}`,
  getStateFromPath: () => undefined,
};
