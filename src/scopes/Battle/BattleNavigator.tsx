import { createFlow } from '@/navigation/createFlow';
import { ROUTES } from '@/navigation/routes';

export const BattleNavigator = createFlow(ROUTES.Battle, {}, { kind: 'switch' });
