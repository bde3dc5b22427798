import { useRoute } from '@react-navigation/native';
import { type ComponentType, createContext, useContext, useEffect } from 'react';
import { withDisableBackButton } from '@/components/page/withDisableBackButton';
import { navigateTo } from '@/navigation/navigateTo';
import { getCurrentContent, getCurrentDay, getHasContentLeft } from '@/store/selectors/campaign';
import type { RootState } from '@/store/state';
import { useSelectorAtMount } from './useSelectorAtMount';

/** Whether the player has come in through the instruction or the countdown since the flow was opened. */
export const IsDayEntered = createContext({ current: false });

type Rule = (state: RootState, visit: { isEntered: boolean; contentIndex?: number }) => boolean;

/** A day has no way back, so a screen with nothing to show would be a dead end: it leads to the home feed. */
const guard = (mayOpen: Rule) => (Screen: ComponentType) =>
  withDisableBackButton(function DayScreen() {
    const isEntered = useContext(IsDayEntered);
    const { params } = useRoute();
    const isOpen = useSelectorAtMount(state => mayOpen(state, { ...params, isEntered: isEntered.current }));
    useEffect(() => {
      if (isOpen) isEntered.current = true;
      else navigateTo('Home');
    }, [isOpen, isEntered]);
    return isOpen && <Screen />;
  });

export const entrance = guard(getHasContentLeft);

/** A browser's forward button opens the flow in its middle, where a content would be played or saved again. */
export const step = guard(
  (state, { isEntered, contentIndex }) =>
    isEntered &&
    (contentIndex === undefined ? getCurrentDay : getCurrentContent(contentIndex))(state) !== null,
);
