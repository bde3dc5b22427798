import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { backButton } from '@/platform/system/backButton';

/** Takes the back button of Android or of the browser while the screen is in front. */
export function useBackButton(onPress: () => unknown, isActive = true) {
  const navigation = useContext(NavigationContext);
  const handlePress = useEffectEvent(() => {
    if (!isActive || !navigation?.isFocused()) return false;
    onPress();
    return true;
  });
  // Subscribed once: a screen that silences the button does so after its header, and must stay the first to be asked.
  useEffect(() => backButton.subscribe(() => handlePress()), []);
}
