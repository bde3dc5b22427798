import { actions } from '@/store/actions/ambassador';
import { isNoManager } from '@/store/errors';
import { getIsAmbassador } from '@/store/selectors/ambassador';
import { getProgress } from '@/store/selectors/requests';
import { useTypedSelector } from '.';
import { useLoad } from './useLoad';

/** Whether the player manages a team. */
export function useTeamRole(): boolean {
  const isNone = useTypedSelector(state => isNoManager(getProgress(state, actions.getMe())?.error));
  useLoad(...(isNone ? [] : [actions.getMe()]));
  return useTypedSelector(getIsAmbassador);
}
