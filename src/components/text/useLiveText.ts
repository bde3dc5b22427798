import { useContext, useEffect } from 'react';
import type { ViewProps } from 'react-native';
import { announce } from '@/platform/display/announce';
import { PageVoiceContext } from './pageVoice';

/** The properties of the view around a text that is read aloud as it appears and changes. iPhones have none for it. */
export function useLiveText(text?: string): ViewProps {
  const page = useContext(PageVoiceContext);
  useEffect(() => {
    if (text) (page?.say ?? announce)(text);
  }, [page, text]);
  return {};
}
