import { actions } from '../actions/ambassador';
import type { ApiAction, Phase } from '../actions/apiAction';
import {
  createActivity,
  createPlayer,
  createPlayerActivity,
  createPlayerWithCalendar,
} from '../records/ambassadorRows';
import { type AmbassadorState, defaultState, reducer, stateReconciler } from './ambassador';

const report = (state: AmbassadorState, { type, meta }: ApiAction, phase: Phase, payload?: unknown) =>
  reducer(state, { type, payload, meta: { ...meta, phase } });

const succeed = (state: AmbassadorState, action: ApiAction, payload: unknown) =>
  report(report(state, action, 'start'), action, 'success', payload);

const rows = (from: number, to: number) =>
  Array.from({ length: to - from }, (_, index) => ({ id: from + index + 1 }));

test('the team grows page by page and starts again with the first page', () => {
  const first = succeed(defaultState, actions.getFollowees(0, 20), { results: rows(0, 20), count: 24 });
  const both = succeed(first, actions.getFollowees(20, 40), { results: rows(20, 25), count: 25 });
  expect(both.team).toMatchObject({ loading: false, count: 25 });
  expect(both.team.items.map(({ id }) => id)).toEqual(rows(0, 25).map(({ id }) => id));
  expect(both.numFollowees).toBe(25);

  const refreshing = report(both, actions.getFollowees(0, 20), 'start');
  expect(refreshing.team).toMatchObject({ loading: true, items: [] });
  const failed = report(refreshing, actions.getFollowees(0, 20), 'failure', new Error('Technical error'));
  expect(failed.team).toMatchObject({ loading: false, items: [], errorMessage: 'Technical error' });
  expect(report(failed, actions.getFollowees(0, 20), 'success', undefined).team.items).toEqual([]);
});

test('a player who is taken into the team comes first, and one who is left out is gone everywhere', () => {
  const search = succeed(defaultState, actions.searchPlayers('a', 0, 20), { results: rows(0, 2), count: 2 });
  const team = succeed(search, actions.getFollowees(0, 20), { results: rows(2, 3), count: 1 });
  const held = succeed(team, actions.getActivityPlayers(5), { results: rows(1, 3), count: 2 });

  const followed = succeed(held, actions.updateFollowee(2, true), {});
  expect(followed.team.items).toMatchObject([{ id: 2, followed: true }, { id: 3 }]);
  expect(followed.search.items).toMatchObject([{ followed: false }, { followed: true }]);
  expect(succeed(held, actions.updateFollowee(9, true), {}).team.items).toHaveLength(1);

  const left = succeed(followed, actions.updateFollowee(2, false), {});
  expect(left.team.items).toMatchObject([{ id: 3 }]);
  expect(left.activityPlayers.items).toMatchObject([{ id: 3 }]);
});

test('only the refusal meant for it tells that a player is no team manager', () => {
  const manager = succeed(defaultState, actions.getMe(), { numFollowees: 3 });
  expect(manager).toMatchObject({ isAmbassador: true, numFollowees: 3 });
  expect(report(manager, actions.getMe(), 'failure', { userCode: 52 }).isAmbassador).toBe(false);
  expect(report(manager, actions.getMe(), 'failure', { userCode: 6 })).toBe(manager);
  expect(succeed(defaultState, actions.getMe(), '<html>Welcome to our Wi-Fi</html>')).toBe(defaultState);
});

test('the figures of a campaign give way to those of the next', () => {
  const reply = { numPlayers: 12, masteryRate: null, mostFailed: null };
  const first = succeed(defaultState, actions.getActivityStats(1), reply);
  expect(first.activityStats).toMatchObject({ ...reply, mostFailed: [], loading: false });
  const next = report(first, actions.getActivityStats(2), 'start');
  expect(next.activityStats).toEqual({ ...defaultState.activityStats, loading: true });
});

test('an answer that comes after a newer request, or after the list was emptied, is left out', () => {
  const search = (text: string, transaction: string) => {
    const request = actions.searchPlayers(text, 0, 20);
    return { ...request, meta: { ...request.meta, transaction } };
  };
  const [first, second] = [search('an', '1'), search('ana', '2')];
  const asked = report(report(defaultState, first, 'start'), second, 'start');
  const late = report(asked, first, 'success', { results: rows(0, 9), count: 9 });
  expect(late.search).toMatchObject({ loading: true, items: [] });
  const answered = report(late, second, 'success', { results: rows(0, 1), count: 1 });
  expect(answered.search).toMatchObject({ loading: false, count: 1 });

  const emptied = reducer(asked, actions.cleanSearch());
  expect(report(emptied, second, 'success', { results: rows(0, 1), count: 1 })).toBe(emptied);
});

test('a late answer about another player, or an older one about the team, changes nothing', () => {
  const sent = (request: ApiAction, transaction: string) => ({
    ...request,
    meta: { ...request.meta, transaction },
  });
  for (const [older, newer] of [
    [actions.getPlayerStats(2), actions.getPlayerStats(3)],
    [actions.getPlayerActivities(2, 0, 10), actions.getPlayerActivities(3, 0, 10)],
    [actions.getActivityPlayers(1), actions.getActivityPlayers(2)],
    [actions.getFollowees(20, 40), actions.getFollowees(0, 20)],
  ] as const) {
    const asked = report(report(defaultState, sent(older, '1'), 'start'), sent(newer, '2'), 'start');
    const reply = { masteryRate: 0.5, results: rows(0, 3), count: 3 };
    expect(report(asked, sent(older, '1'), 'success', reply)).toBe(asked);
    expect(report(asked, sent(older, '1'), 'failure', new Error('Refused'))).toBe(asked);
  }
});

test('a slice that was saved while it loaded comes back with its rows, and loads no more', () => {
  const first = succeed(defaultState, actions.getFollowees(0, 20), { results: rows(0, 20), count: 24 });
  const saved = report(report(first, actions.getFollowees(20, 40), 'start'), actions.getTeamStats(), 'start');
  expect(stateReconciler(saved, defaultState)).toEqual(first);
});

test('an older saved slice gets the parts that it lacks', () => {
  const { playerActivities: _, ...saved } = { ...defaultState, isAmbassador: true };
  expect(stateReconciler(saved, defaultState)).toEqual({ ...defaultState, isAmbassador: true });
});

test('rows have every text and list that the screens rely on, and keep what else the server sends', () => {
  const cover = { id: 1, coverUrl: null, name: null, endDate: 'soon' } as never;
  expect(createActivity(cover).endDate).toBe(createActivity().endDate);
  expect(createActivity(cover)).toMatchObject({ id: 1, coverUrl: '', name: '', numSessions: 0 });
  expect(createPlayerActivity(cover)).toMatchObject({ coverUrl: '', calendar: [], score: null });
  const withoutPicture = { id: 1, profilePictureUrl: null } as never;
  expect(createPlayerWithCalendar(withoutPicture)).toMatchObject({
    profilePictureUrl: '',
    calendar: [],
    lastPlayedDate: null,
  });
  expect(createPlayer({ id: 1, city: 'Lyon' } as never)).toMatchObject({
    city: 'Lyon',
    profilePictureUrl: '',
  });
});
