import type { RouteName } from '@/navigation/routes';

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
