import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** A browser's back button restores an earlier state, which would lose a game with all that is not sent yet. */
export function useHoldAgainstBrowserBack() {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        if (event.data.action.type === 'RESET') event.preventDefault();
      }),
    [navigation],
  );
}
