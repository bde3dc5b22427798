import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { Platform } from 'react-native';
import { navigateTo } from '@/navigation/navigateTo';
import type { SegmentationChoice } from '@/store/records/signup';

export interface NextPicker {
  dimensionId: number;
  selectedItems: readonly SegmentationChoice[];
}

/**
 * Opens the picker of the next dimension. A phone stacks them, so that the player can go back to each; a browser
 * keeps no page that is left, and two routes take turns.
 */
export function useNextPicker() {
  const navigation = useNavigation();
  const { name } = useRoute();
  return (next: NextPicker) => {
    if (Platform.OS !== 'web') return navigation.dispatch(StackActions.push('NewSegmentation', next));
    const otherRoute = name === 'NewSegmentation' ? 'NewSegmentation2' : 'NewSegmentation';
    navigateTo(otherRoute, { ...next, previousScreen: 'SegmentationMenu' });
  };
}
