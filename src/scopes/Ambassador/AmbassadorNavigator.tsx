import { createFlow } from '@/navigation/createFlow';
import { ROUTES } from '@/navigation/routes';
import { AmbassadorCampaign } from './Campaign/AmbassadorCampaign';
import { AmbassadorDashboard } from './Dashboard/AmbassadorDashboard';
import { AmbassadorPlayer } from './Player/AmbassadorPlayer';
import { AmbassadorSearch } from './Search/AmbassadorSearch';
import { AmbassadorTeam } from './Team/AmbassadorTeam';

export const AmbassadorNavigator = createFlow(
  ROUTES.Ambassador,
  { AmbassadorCampaign, AmbassadorDashboard, AmbassadorSearch, AmbassadorPlayer, AmbassadorTeam },
  { initial: 'AmbassadorDashboard', screenOptions: { animation: 'none' } },
);
