import { memo } from 'react';
import { getView } from '../gameplayViews';
import type { SPlayerProps } from './SPlayerProps';

/** The player of a content's gameplay, with its texts. Another content gets a fresh one. */
export const ContentPlayer = memo((player: SPlayerProps) => {
  const { content } = player;
  const { Player, getTexts } = getView(content.gameplayId) ?? {};
  return Player ? <Player key={content.id} {...getTexts?.(content)} {...player} /> : null;
});
