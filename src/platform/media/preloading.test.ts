import { preloadWith } from './preloading';

test('a picture that fails or never comes holds neither the others nor the app', async () => {
  jest.useFakeTimers();
  const fetched: string[] = [];
  const { preload } = preloadWith(async address => {
    if (address === 'missing') throw new Error('Not found');
    if (address === 'endless') await new Promise(() => {});
    fetched.push(address);
  });
  await preload(['missing', 'a']);
  const waiting = preload(['endless', 'b']);
  await jest.advanceTimersByTimeAsync(10_000);
  await waiting;
  expect(fetched).toEqual(['a', 'b']);
  jest.useRealTimers();
});
