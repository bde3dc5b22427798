import type { StyleProp, ViewStyle } from 'react-native';
import type { Color } from '@/customization/Color';
import type { Content } from '@/store/records/content';
import type { Plain } from '@/store/records/toPlain';
import type { ContentScore } from '@/types/contentScore';
import type { Progress } from '../clock/clock';

/** What a play screen and the player of a gameplay say to each other. Each player takes the part it needs. */
export interface SPlayerProps {
  /** May arrive as a new copy of the same content: a game is set up once, at mount. */
  content: Plain<Content>;
  /** The play time has run out. */
  disabled?: boolean;
  /** The question is being read: the answers show no text yet. */
  hidden?: boolean;
  color?: Color;
  /** The play clock. */
  progress?: Progress;
  explanation?: string;
  buttonContent?: string;
  videoInstructions?: string;
  videoButtonContent?: string;
  /** The height of the band that the video buffer lays over the HUD. */
  distanceFromTop?: number;
  style?: StyleProp<ViewStyle>;
  /** Called once, when play may begin. */
  startChrono?: () => void;
  /** The video in front of the question plays for the first time. */
  onPlay?: () => void;
  /** From 0 to 100, not rounded. A player may report again: the play screen takes the first result only. */
  onGamePlayed?: (percentage: number) => void;
  onNextQuestion?: (index: number) => void;
}

/** What a gameplay that fills the screen is given in place of a HUD. It scores itself. */
export interface WholeGameProps {
  content: Plain<Content>;
  /** The sky of the ordering game, from the top down. */
  orderingColors: readonly [Color, Color];
  onScore: (score: ContentScore) => void;
}
