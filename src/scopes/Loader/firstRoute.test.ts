import { firstRoute } from './firstRoute';

const known = { instanceId: 'corvale', containerDisabled: true };

test.each([
  ['active', 'Home'],
  ['created', 'Home'],
  ['complete', 'EmailConfirmation'],
  ['waitingForEmailConfirmation', 'EmailConfirmation'],
  [null, 'Auth'],
])('a player of status %s goes on to %s', (status, route) => {
  expect(firstRoute({ isAuthenticated: true, status, hasSessionEnded: false }, known)).toBe(route);
});

test('without a player, only an app that has to be given a company asks for its code', () => {
  const nobody = { isAuthenticated: false, status: 'active', hasSessionEnded: false };
  expect(firstRoute(nobody, known)).toBe('Auth');
  expect(firstRoute({ ...nobody, hasSessionEnded: true }, known)).toBe('Login');
  expect(firstRoute(nobody, { instanceId: '', containerDisabled: true })).toBe('Auth');
  expect(firstRoute(nobody, { instanceId: '', containerDisabled: false })).toBe('SwitchInstance');
});
