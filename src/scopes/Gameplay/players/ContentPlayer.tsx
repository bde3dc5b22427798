import type { ComponentType, ReactNode } from 'react';
import { GAMEPLAY } from '@/utils/constants';
import { SPlayerErrorText } from './errorText/SPlayerErrorText';
import { SPlayerMCQ } from './mcq/SPlayerMCQ';
import { SPlayerNoInteractionContent } from './noInteraction/SPlayerNoInteractionContent';
import { SPlayerOpenQuestion } from './openQuestion/SPlayerOpenQuestion';
import { SPlayerPictureSpot } from './pictureSpot/SPlayerPictureSpot';
import { getPlayerTexts } from './playerTexts';
import type { SPlayerProps } from './SPlayerProps';
import { SPlayerSMCQ } from './smcq/SPlayerSMCQ';
import { SPlayerSwipingCards } from './swipingCards/SPlayerSwipingCards';

/** The ordering game is none of these: it fills the screen and scores itself. */
const PLAYERS: Record<number, ComponentType<SPlayerProps>> = {
  [GAMEPLAY.MCQ]: SPlayerMCQ,
  [GAMEPLAY.SMCQ]: SPlayerSMCQ,
  [GAMEPLAY.ERROR_TEXT]: SPlayerErrorText,
  [GAMEPLAY.OPEN_QUESTION]: SPlayerOpenQuestion,
  [GAMEPLAY.NO_INTERACTION_CONTENT]: SPlayerNoInteractionContent,
  [GAMEPLAY.PICTURE_SPOT]: SPlayerPictureSpot,
  [GAMEPLAY.SWIPING_CARDS]: SPlayerSwipingCards,
};

interface ContentPlayerProps extends SPlayerProps {
  /** Drawn for a gameplay without a player. */
  fallback?: ReactNode;
}

/** The player of a content's gameplay, with its texts. Another content gets a fresh one. */
export function ContentPlayer({ fallback = null, ...player }: ContentPlayerProps) {
  const { content } = player;
  const Player = PLAYERS[content.gameplayId ?? 0];
  return Player ? <Player key={content.id} {...getPlayerTexts(content)} {...player} /> : fallback;
}
