import { createContext, useContext, useId, useLayoutEffect } from 'react';

export type TellHeading = (id: string, text: string) => void;

/** Tells a phone's page of its headings. In a browser the page finds them by itself. */
export const HeadingContext = createContext<TellHeading | undefined>(undefined);

/** The first heading names a page that has no title. */
export function useNamesPage(text: unknown) {
  const id = useId();
  const tellPage = useContext(HeadingContext);
  useLayoutEffect(() => {
    if (text && typeof text === 'string') tellPage?.(id, text);
  }, [tellPage, id, text]);
}
