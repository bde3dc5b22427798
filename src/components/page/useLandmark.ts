import { NavigationContext } from '@react-navigation/native';
import { type ComponentProps, useCallback, useContext, useEffect, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { useStableCallback } from '@/hooks/useStableCallback';
import { announce } from '@/platform/display/announce';
import type { TellHeading } from '../text/useNamesPage';

interface Landmark extends ComponentProps<typeof View> {
  onHeading?: TellHeading;
}

/**
 * Says the page's name when it comes to the front, and each new one: a phone tells of new windows only, and the app has
 * one. Without a title it is the first heading. Texts that are read aloud as they appear come after it.
 */
export function useLandmark(title?: string): Landmark {
  const navigation = useContext(NavigationContext);
  const heading = useRef<{ id: string; text: string }>(undefined);
  const said = useRef<string>(undefined);
  const follow = useStableCallback(() => {
    const isInFront = navigation?.isFocused() ?? true;
    const name = isInFront ? title || heading.current?.text : undefined;
    if (name && name !== said.current) announce(name);
    said.current = name;
  });
  useLayoutEffect(follow);
  useEffect(() => {
    const stops = [navigation?.addListener('focus', follow), navigation?.addListener('blur', follow)];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [navigation, follow]);

  const onHeading: TellHeading = useCallback(
    (id, text) => {
      if (heading.current && heading.current.id !== id) return;
      heading.current = { id, text };
      follow();
    },
    [follow],
  );
  return { onHeading };
}
