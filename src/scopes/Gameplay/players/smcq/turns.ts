import { useEffect, useState } from 'react';
import type { Progress } from '../../clock/clock';

/** Three choices come round three times. */
export const TURNS_PER_CYCLE = 3;
const TURNS = 9;

/** The last turn still holds when the clock has reached its end. */
const turnAt = (value: number) => Math.min(TURNS - 1, Math.floor((TURNS * value) / 100));

export const startOfTurn = (turn: number) => (100 * turn) / TURNS;

/** The turn, counted from 0, that a play clock is in. One timer waits for the next. */
export function useTurn(progress: Progress) {
  const [turn, setTurn] = useState(() => turnAt(progress.read()));
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const follow = () => {
      clearTimeout(timer);
      const current = turnAt(progress.read());
      setTurn(current);
      const wait = current < TURNS - 1 ? progress.timeUntil(startOfTurn(current + 1)) : Infinity;
      if (wait < Infinity) timer = setTimeout(follow, Math.max(1, Math.ceil(wait)));
    };
    follow();
    const unsubscribe = progress.subscribe(follow);
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [progress]);
  return turn;
}
