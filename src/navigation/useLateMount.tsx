import { CommonActions, type NavigationHelpers, type ParamListBase } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';

export interface LayoutProps {
  navigation: NavigationHelpers<ParamListBase>;
  children: ReactNode;
}

function createKeeper() {
  let restore: (() => void) | undefined;

  /** Inside the navigator: its effect runs after those of the screens, and before the navigator's own. */
  function Keeper({ navigation, children }: LayoutProps) {
    useEffect(() => {
      const state = navigation.getState();
      restore = () => {
        if (navigation.getState() !== state)
          navigation.dispatch({ ...CommonActions.reset(state), target: state.key });
      };
    }, [navigation]);
    return children;
  }
  return { layout: (props: LayoutProps) => <Keeper {...props} />, restore: () => restore?.() };
}

/**
 * A navigator that mounts later than its route, as that of a lazy flow does, writes the state of its first render over
 * what has happened inside it since: a jump further in would lose its target. This puts that back, before the next
 * render. Gives the navigator's `layout`. Remove when `lazyFlow.test.tsx` passes without it.
 */
export function useLateMount() {
  const [{ layout, restore }] = useState(createKeeper);
  useEffect(restore, [restore]);
  return layout;
}
