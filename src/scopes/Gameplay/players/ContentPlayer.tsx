import type { ReactNode } from 'react';
import { getView } from '../gameplayViews';
import type { SPlayerProps } from './SPlayerProps';

interface ContentPlayerProps extends SPlayerProps {
  /** Drawn for a gameplay without a player. */
  fallback?: ReactNode;
}

/** The player of a content's gameplay, with its texts. Another content gets a fresh one. */
export function ContentPlayer({ fallback = null, ...player }: ContentPlayerProps) {
  const { content } = player;
  const { Player, getTexts } = getView(content.gameplayId) ?? {};
  return Player ? <Player key={content.id} {...getTexts?.(content)} {...player} /> : fallback;
}
