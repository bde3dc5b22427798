import { useFocusEffect } from '@react-navigation/native';
import { notices } from '@/store/notices';

/** For a screen on which the clock runs: what arises elsewhere is told once it is over. */
export const useHoldNotices = () => useFocusEffect(notices.hold);
