import { createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import { Fragment, useEffect, useState } from 'react';
import type { NavigatorPair } from './navigatorPair';

interface Cover {
  /** The name of its route, whose screen must lie over the others. */
  name: string;
  /** From the moment at which it is left, in milliseconds. */
  duration: number;
}

type Props = Parameters<typeof useNavigationBuilder>[1] & {
  /** Stays for a moment when it is left, so that the next screen is mounted behind it. */
  cover?: Cover;
};

/** A number for each visit of the cover, so that one that is opened again starts afresh; none when it has gone. */
function useCoverVisit(cover: Cover | undefined, focusedName: string | undefined) {
  const isOpen = cover !== undefined && cover.name === focusedName;
  const [state, setState] = useState({ isOpen, visit: 1, until: 0, isShown: isOpen });
  if (cover && isOpen !== state.isOpen) {
    const visit = isOpen ? state.visit + 1 : state.visit;
    // Read now: mounting the next screen can take as long as the cover stays.
    setState({ isOpen, visit, until: performance.now() + cover.duration, isShown: true });
  }
  useEffect(() => {
    if (state.isOpen || !state.isShown) return;
    const timer = setTimeout(
      () => setState(current => ({ ...current, isShown: false })),
      state.until - performance.now(),
    );
    return () => clearTimeout(timer);
  }, [state]);
  return state.isShown ? state.visit : undefined;
}

/** Draws its focused route alone: the screen that is left is gone, with its timers and its state. */
function SwitchNavigator({ cover, ...props }: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(TabRouter, props);
  const focused = state.routes[state.index];
  const coverVisit = useCoverVisit(cover, focused?.name);
  return (
    <NavigationContent>
      {state.routes.map(route => {
        const visit = route.name === cover?.name ? coverVisit : route === focused && 1;
        return visit && <Fragment key={`${route.key} ${visit}`}>{descriptors[route.key]?.render()}</Fragment>;
      })}
    </NavigationContent>
  );
}

export const createSwitchNavigator = (): NavigatorPair => createNavigatorFactory(SwitchNavigator)();
