import { lazyFlow } from '@/navigation/lazyFlow';

/** Apart from the other flows, for Home's script fetches it ahead. */
export const Authentication = lazyFlow(() =>
  import('@/scopes/Auth/AuthNavigator').then(file => file.AuthNavigator),
);
