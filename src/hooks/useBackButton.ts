import { useEffect, useEffectEvent } from 'react';
import type { Navigation } from '@/navigation/goBack';
import { backButton } from '@/platform/system/backButton';

/** Takes the back button of Android or of the browser while the screen is in front. */
export function useBackButton(navigation: Navigation | null | undefined, onPress: () => unknown) {
  const handlePress = useEffectEvent(() => {
    if (!navigation?.isFocused()) return false;
    onPress();
    return true;
  });
  // Subscribed once: a screen that silences the button does so after its header, and must stay the first to be asked.
  useEffect(() => backButton.subscribe(() => handlePress()), []);
}
