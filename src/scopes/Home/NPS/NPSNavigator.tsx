import { createFlow } from '@/navigation/createFlow';
import { ROUTES } from '@/navigation/routes';

export const NPSNavigator = createFlow(ROUTES.Main.NPS, {}, { kind: 'switch' });
