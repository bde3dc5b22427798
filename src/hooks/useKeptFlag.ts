import { createContext, useContext, useState } from 'react';

/** The names of the flags that are raised. Given by the flow whose screens a phone keeps mounted. */
export const KeptFlagsContext = createContext<Set<string> | undefined>(undefined);

/** A state that goes from false to true and stays so, also in a browser, which unmounts a screen that is left. */
export function useKeptFlag(name: string) {
  const kept = useContext(KeptFlagsContext);
  const [isRaised, setIsRaised] = useState(kept?.has(name) ?? false);
  const raise = () => {
    kept?.add(name);
    setIsRaised(true);
  };
  return [isRaised, raise] as const;
}
