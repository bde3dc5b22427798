import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Switches off an iPhone's swipe back, for a screen whose predecessor must not be seen again. */
export function useNoSwipeBack() {
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
}
