import { useLayoutEffect, useRef, useState } from 'react';
import { useStableCallback } from '@/hooks/useStableCallback';
import type { ListedCard } from './CardRow';
import { immutableMove } from './rows';

/** The order that the list shows: ahead of `cards` after a move, until the game hands over a new list. */
export function useCardOrder<Card extends ListedCard>(cards: Card[], onChange: (order: Card[]) => void) {
  const [moved, setMoved] = useState({ from: cards, order: cards });
  const order = moved.from === cards ? moved.order : cards;
  // Two moves can come before a render.
  const latest = useRef(order);
  useLayoutEffect(() => {
    latest.current = order;
  }, [order]);

  /** A validated card neither moves nor gives way. Gives whether the card has moved. */
  const moveCard = useStableCallback((id: number, to: number) => {
    const from = latest.current.findIndex(card => card.id === id);
    if (from === to || [from, to].some(index => latest.current[index]?.isValid ?? true)) return false;
    latest.current = immutableMove(latest.current, from, to);
    setMoved({ from: cards, order: latest.current });
    onChange(latest.current);
    return true;
  });

  return { order, moveCard };
}
