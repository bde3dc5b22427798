import { uncaughtErrors } from './uncaughtErrors';

test('tells of data that cannot be parsed, and not of a script', () => {
  const script = Object.assign(new SyntaxError("Unexpected token '<'"), { stack: undefined });
  const data = new SyntaxError('Unexpected end of JSON input');
  const handler = jest.fn();
  uncaughtErrors.handle(handler);
  for (const error of [script, data]) window.dispatchEvent(new ErrorEvent('error', { error }));
  expect(handler.mock.calls).toEqual([[data, false]]);
});
