import { useRoute } from '@react-navigation/native';
import type { RouteParams } from './routeParams';

/** What the screen of this route was opened with: nothing after a page was reloaded. */
export const useParams = <Name extends keyof RouteParams>(_route: Name) =>
  (useRoute().params ?? {}) as Partial<NonNullable<RouteParams[Name]>>;
