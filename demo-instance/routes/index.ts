import type { Route } from '../http/http.ts';
import { battleRoutes } from './battles.ts';
import { cardRoutes } from './cards.ts';
import { centralRoutes } from './central.ts';
import { fileRoutes } from './files.ts';
import { giftRoutes } from './gifts.ts';
import { instanceRoutes } from './instance.ts';
import { leaderboardRoutes } from './leaderboards.ts';
import { libraryRoutes } from './library.ts';
import { pageRoutes } from './pages.ts';
import { playerRoutes } from './players.ts';
import { scoreRoutes } from './scores.ts';
import { signUpRoutes } from './signUp.ts';
import { startRoutes } from './start.ts';
import { surveyRoutes } from './survey.ts';
import { teamRoutes } from './team.ts';
import { uploadRoutes } from './uploads.ts';

export const ROUTES: Route[] = [
  ...centralRoutes,
  ...instanceRoutes,
  ...startRoutes,
  ...fileRoutes,
  ...pageRoutes,
  ...playerRoutes,
  ...uploadRoutes,
  ...signUpRoutes,
  ...cardRoutes,
  ...scoreRoutes,
  ...leaderboardRoutes,
  ...battleRoutes,
  ...libraryRoutes,
  ...giftRoutes,
  ...surveyRoutes,
  ...teamRoutes,
];
