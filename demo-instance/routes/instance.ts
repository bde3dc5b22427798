import { COLORS, CONFIGURATIONS, GAME_LEVELS } from '../data/instance.ts';
import { DIMENSIONS, GROUPS, itemsOf } from '../data/segmentation.ts';
import { get, open } from '../http.ts';

/** What the company has set up for all of its players. */
export const instanceRoutes = [
  open(get('/app/customization/colors.json', () => COLORS)),
  open(get('/api/Configurations/fetch', () => CONFIGURATIONS)),
  open(get('/api/PolyglotLabels/:id/translated/:language', () => 'Your badge number')),
  open(
    get('/api/AuthenticationSettings/fetch', () => [
      { id: 1, ssoIdentification: true, informations: { name: 'Demo ID', identifier: 'demo-id' } },
    ]),
  ),
  open(get('/api/SegmentationDimensions/translated/:language', () => DIMENSIONS)),
  open(
    get('/api/SegmentationGroupItems/getLanguages', () =>
      GROUPS.filter(({ dimensionId }) => dimensionId === 1),
    ),
  ),
  open(
    get('/api/SegmentationItems/search', ({ query }) => {
      const parent = query.get('parentId');
      return itemsOf(
        Number(query.get('dimensionId')),
        parent ? Number(parent) : null,
        query.get('value') ?? '',
      );
    }),
  ),
  open(get('/api/AccessControls/isEnabledCodesAvailable', () => true)),
  open(get('/api/gamelevels/available', () => GAME_LEVELS)),
];
