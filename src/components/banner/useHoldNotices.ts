import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { notices } from '@/store/notices';

/** While the clock runs on a screen, what arises elsewhere must not cover it: it is told afterwards. */
export const useHoldNotices = (isTimed = true) =>
  useFocusEffect(useCallback(() => (isTimed ? notices.hold() : undefined), [isTimed]));
