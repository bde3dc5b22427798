import { createFlow } from '@/navigation/createFlow';
import { ROUTES } from '@/navigation/routes';

export const DailySerieNavigator = createFlow(ROUTES.DailySerie, {}, { kind: 'switch' });
