import { NavigationContext } from '@react-navigation/native';
import { type ComponentProps, useContext, useEffect } from 'react';
import type { View } from 'react-native';
import { announce } from '@/platform/display/announce';

/** Says the page's name each time it comes to the front: a phone tells of new windows only, and the app has one. */
export function useLandmark(name?: string): ComponentProps<typeof View> {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (!name) return;
    let wasInFront = false;
    const follow = () => {
      const isInFront = navigation?.isFocused() ?? true;
      if (isInFront && !wasInFront) announce(name);
      wasInFront = isInFront;
    };
    follow();
    const stops = [navigation?.addListener('focus', follow), navigation?.addListener('blur', follow)];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [navigation, name]);
  return {};
}
