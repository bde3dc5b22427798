import { useEffect } from 'react';
import type { ViewProps } from 'react-native';
import { announce } from '@/platform/display/announce';

/** The properties of the view around a text that is read aloud as it appears and changes. iPhones have none for it. */
export function useLiveText(text?: string): ViewProps {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
  return {};
}
