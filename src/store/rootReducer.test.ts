import { sampleReplies } from '../../bench/sampleState';
import { failure, reply } from '../../tests/replies';
import { FETCH_INSTANCE_BY_CODE } from './actions/app';
import { readActivity } from './actions/cards';
import { appendToQueue } from './actions/offlineQueue';
import { PLAYER_LOG_IN, PLAYER_LOGOUT } from './actions/player';
import { App } from './records/app';
import { toPlain } from './records/toPlain';
import { rootReducer } from './rootReducer';

const empty = rootReducer(undefined, { type: 'start' });
const played = [...sampleReplies(1), appendToQueue(readActivity(1))].reduce(rootReducer, {
  ...empty,
  app: empty.app.set('instanceId', 'corvale'),
});
const { instanceId, actionQueue, queueOwner, signInCount } = played.app;

const emptyWith = (instanceId: string) => ({ ...empty, app: empty.app.set('instanceId', instanceId) });
const copy = (state: typeof empty) => Object.entries(state).map(([name, slice]) => [name, toPlain(slice)]);

test.each([
  ['a log-out keeps the instance only', reply(PLAYER_LOGOUT), emptyWith('corvale')],
  ['a log-out that fails changes nothing', failure(PLAYER_LOGOUT, { statusCode: 500 }), played],
  [
    'a log-out after the end of the session also keeps what its player has not sent yet',
    failure(PLAYER_LOGOUT, { statusCode: 401 }),
    { ...empty, app: App({ instanceId, actionQueue, queueOwner, signInCount }) },
  ],
  [
    'an activation code empties all',
    reply(FETCH_INSTANCE_BY_CODE, { identifier: 'other' }),
    emptyWith('other'),
  ],
  ['a refused code changes nothing', failure(FETCH_INSTANCE_BY_CODE, {}), played],
  [
    'a code for no usable instance changes nothing',
    reply(FETCH_INSTANCE_BY_CODE, { identifier: 'a.b/c' }),
    played,
  ],
  ['an empty answer to a code changes nothing', reply(FETCH_INSTANCE_BY_CODE), played],
])('%s', (_, action, expected) => {
  expect(copy(rootReducer(played, action))).toEqual(copy(expected));
});

test('who signs in again finds everything; another player finds the company, and nothing of the one before', () => {
  const signIn = (id: number) => reply(PLAYER_LOG_IN, { user: { id }, token: { id: 'new' } });
  const { card, daily, score, star } = played;
  expect(rootReducer(played, signIn(played.player.id))).toMatchObject({ card, daily, score, star });

  const { app, colors, player, signup, ...ofPlayer } = rootReducer(played, signIn(8));
  expect(player.id).toBe(8);
  expect(app.instanceId).toBe('corvale');
  expect(empty).toMatchObject(ofPlayer);
});
