import { createFlow } from '@/navigation/createFlow';
import { ROUTES } from '@/navigation/routes';

export const ProfileNavigator = createFlow(ROUTES.Main.Home.Profile, {});
