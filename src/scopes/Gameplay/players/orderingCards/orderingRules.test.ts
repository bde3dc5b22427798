import { type Outcome, scoreOrdering, shuffle, validateOrdering } from './orderingRules';

/** "1* 3 2": the cards' right places from the top, with a star for those that are valid. */
const cards = (text: string) =>
  text.split(' ').map(card => ({ order: Number.parseInt(card, 10), isValid: card.endsWith('*') }));

test('a shuffle leaves no card in its place', () => {
  const places = [0, 1, 2, 3, 4];
  for (let round = 0; round < 50; round += 1) {
    const shuffled = shuffle([...places]);
    expect(shuffled.filter((place, index) => place === index)).toEqual([]);
    expect(shuffled.sort()).toEqual(places);
  }
});

test.each([
  ['2 1 3', '2 1 3', '2'],
  ['1 2 4 3 5', '1* 2* 4 3 5', '1* 2* 4'],
  ['1* 2 3', '1* 2* 3*', '2* 3*'],
])('a check of %s leaves %s and examines %s', (order, after, examined) => {
  expect(validateOrdering(cards(order))).toEqual({ cards: cards(after), examined: cards(examined) });
});

test.each<[string, string, Partial<Outcome>, [question: number, bonus: number, chrono: number]]>([
  ['the second try', '1* 2*', { nbTry: 2 }, [6, 4, 6]],
  ['the third try', '1* 2*', { nbTry: 3 }, [6, 2, 6]],
  ['the fourth try', '1* 2*', { nbTry: 4 }, [6, 0, 6]],
  ['half of the time', '1* 2*', { timeLeft: 50_000 }, [6, 6, 5]],
  ['58 % of the time', '1* 2*', { timeLeft: 42_000 }, [6, 6, 4]],
  ['89.9 % of the time', '1* 2*', { timeLeft: 10_100 }, [6, 6, 1]],
  ['90 % of the time', '1* 2*', { timeLeft: 10_000 }, [6, 6, 0]],
  ['a time-out, whatever the order', '1* 2* 3 4', { timeLeft: 0 }, [3, 0, 0]],
  ['a full track, as one more try', '1* 2* 3* 4* 5 6', { isTrackFull: true }, [6, 4, 0]],
  ['a full track with three of seven', '1* 2* 3 5 4 6 7', { isTrackFull: true }, [3, 0, 0]],
  ['a full track with one of four', '1* 3 2 4', { isTrackFull: true }, [2, 0, 0]],
])('points for %s', (_, order, outcome, [questionPoints, bonusPoints, chronoPoints]) => {
  const usual = { nbTry: 1, isTrackFull: false, playTime: 100_000, timeLeft: 51_000 };
  expect(scoreOrdering({ ...usual, ...outcome, order: cards(order) })).toMatchObject({
    questionPoints,
    bonusPoints,
    chronoPoints,
  });
});
