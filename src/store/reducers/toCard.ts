import { weakMapMemoize } from 'reselect';
import { Card } from '../records/activity';

/** The home feed and the campaigns keep cards of the same reply: each card is built once for both. */
export const toCard = weakMapMemoize((item: unknown) => Card(item));
