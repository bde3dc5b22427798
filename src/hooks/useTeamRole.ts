import { actions } from '@/store/actions/ambassador';
import { isRefusal } from '@/store/errors';
import { getIsAmbassador } from '@/store/selectors/ambassador';
import { getProgress } from '@/store/selectors/requests';
import { useTypedSelector } from '.';
import { useLoad } from './useLoad';

/** Whether the player manages a team. The server tells whoever does not by a refusal, which is not asked for again. */
export function useTeamRole(): boolean {
  const isRefused = useTypedSelector(state => isRefusal(getProgress(state, actions.getMe())?.error));
  useLoad(...(isRefused ? [] : [actions.getMe()]));
  return useTypedSelector(getIsAmbassador);
}
