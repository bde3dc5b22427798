import { useRoute } from '@react-navigation/native';
import { type ComponentType, useEffect } from 'react';
import { withDisableBackButton } from '@/components/page/withDisableBackButton';
import { navigateTo } from '@/navigation/navigateTo';
import { getCurrentDay, getCurrentPlace, getHasContentLeft } from '@/store/selectors/campaign';
import type { RootState } from '@/store/state';
import { useSelectorAtMount } from './useSelectorAtMount';

type Rule = (state: RootState, params: { contentIndex?: number }) => boolean;

/** A day has no way back, so a screen with nothing to show would be a dead end: it leads to the home feed. */
const guard = (mayOpen: Rule) => (Screen: ComponentType) =>
  withDisableBackButton(function DayScreen() {
    const { params } = useRoute();
    const isOpen = useSelectorAtMount(state => mayOpen(state, params ?? {}));
    useEffect(() => {
      if (!isOpen) navigateTo('Home');
    }, [isOpen]);
    return isOpen && <Screen />;
  });

export const entrance = guard(getHasContentLeft);

export const step = guard(
  (state, { contentIndex }) =>
    (contentIndex === undefined ? getCurrentDay : getCurrentPlace(contentIndex))(state) !== null,
);
