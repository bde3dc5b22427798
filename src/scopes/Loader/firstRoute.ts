import type { RouteName } from '@/navigation/routes';
import { getContainerDisabled, getInstanceId } from '@/store/selectors/app';
import { getPlayerStatus, isPlayerAuthenticated } from '@/store/selectors/player';
import type { RootState } from '@/store/state';

interface Player {
  isAuthenticated: boolean;
  status: string | null;
}

interface Instance {
  instanceId: string;
  containerDisabled: boolean;
}

/** Where the app goes on once it has started. */
export function firstRoute({ isAuthenticated, status }: Player, instance: Instance): RouteName {
  if (!isAuthenticated) return instance.instanceId || instance.containerDisabled ? 'Auth' : 'SwitchInstance';
  switch (status) {
    case 'active':
    case 'created':
      return 'Home';
    case 'complete':
    case 'waitingForEmailConfirmation':
      return 'EmailConfirmation';
    default:
      return 'Auth';
  }
}

export const getFirstRoute = (state: RootState): RouteName =>
  firstRoute(
    { isAuthenticated: isPlayerAuthenticated(state), status: getPlayerStatus(state) },
    { instanceId: getInstanceId(state), containerDisabled: getContainerDisabled(state) },
  );
