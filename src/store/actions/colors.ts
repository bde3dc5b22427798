import { imageOrigin } from '@/platform/config/settings';
import { apiAction } from './apiAction';

export const FETCH_COLORS = 'FETCH_COLORS';

/** The client company's own colours, a file beside its pictures. */
export const fetchColors = (instanceId: string) =>
  apiAction({
    type: FETCH_COLORS,
    expects: 'object',
    baseUrl: imageOrigin(instanceId),
    route: '/app/customization/colors.json',
    headers: { 'Cache-Control': 'no-cache' },
  });
