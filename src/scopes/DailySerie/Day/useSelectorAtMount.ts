import { useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/store/state';

/** What the store held when the screen opened: a refresh behind it changes nothing that it shows. */
export function useSelectorAtMount<Value>(select: (state: RootState) => Value): Value {
  const store = useStore<RootState>();
  return useState(() => select(store.getState()))[0];
}
