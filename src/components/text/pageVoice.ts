import { createContext, useContext, useId, useLayoutEffect } from 'react';

/** What a phone's page is told, so that a screen reader hears it. In a browser the page finds its texts by itself. */
export interface PageVoice {
  /** `id` tells a new text of the same heading from another heading. */
  addHeading(id: string, text: string): void;
  /** Says a text once the page is in front, after its name. */
  say(text: string): void;
}

export const PageVoiceContext = createContext<PageVoice | undefined>(undefined);

/** The first heading names a page that has no title. */
export function useNamesPage(text: unknown) {
  const id = useId();
  const page = useContext(PageVoiceContext);
  useLayoutEffect(() => {
    if (text && typeof text === 'string') page?.addHeading(id, text);
  }, [page, id, text]);
}

/** The same beside a heading: most texts are none, and need nothing ready for it. */
export function NamesPage({ text }: { text: unknown }) {
  useNamesPage(text);
  return null;
}
