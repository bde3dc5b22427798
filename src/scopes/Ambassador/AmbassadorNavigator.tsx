import { createFlow } from '@/navigation/createFlow';
import { ROUTES } from '@/navigation/routes';

export const AmbassadorNavigator = createFlow(ROUTES.Ambassador, {}, { initial: 'AmbassadorDashboard' });
