import type { Route } from '../http.ts';
import { centralRoutes } from './central.ts';
import { instanceRoutes } from './instance.ts';
import { playerRoutes } from './players.ts';
import { startRoutes } from './start.ts';

export const ROUTES: Route[] = [...centralRoutes, ...instanceRoutes, ...playerRoutes, ...startRoutes];
