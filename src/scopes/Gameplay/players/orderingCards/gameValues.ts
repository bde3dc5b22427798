import { Animated } from 'react-native';
import { createScriptValue } from '@/components/motion/animations';

export const createValue = () => new Animated.Value(0);

/** All that moves in a game. Only the game moves these values; its parts follow them. */
export const createGameValues = () => ({
  // From 0 to 100.
  gameplayExposition: createValue(),
  gameplayItemsApparition: createValue(),
  gameplayCardsApparition: createValue(),
  gameplayCardsExit: createValue(),
  gameplayCardsBounce: createValue(),
  gameplayDefaultBackground: createScriptValue(0),
  gameplayBoostBackground: createScriptValue(0),
  buttonVerify: createValue(),
  buttonBonus: createValue(),
  progressTrackProgress: createValue(),
  progressTrackCheck: createValue(),
  progressTrackIndicatorBoosting: createValue(),
  progressTrackProgressValidation: createValue(),
  progressTrackLinearChecksApparition: createValue(),
  // From 0 to 1.
  gameplayCardsShake: createValue(),
  gameplayHaloApparition: createValue(),
  buttonDisabled: createValue(),
  progressTrackSuccessIndicator: createValue(),
  fireflyShrink: createScriptValue(0),
  fireflyCharge: createScriptValue(0),
  fireflyBoosting: createScriptValue(0),
  fireflyBrake: createScriptValue(0),
});

export type GameValues = ReturnType<typeof createGameValues>;

/** The marks of one check, each from 0 to 100. */
export interface CheckMarks {
  /** One for each examined card. */
  buttonChecks: Animated.Value[];
  /** One between each two cards that were made valid. */
  progressTrackChecksApparition: Animated.Value[];
}

export interface CardInPlay {
  id: number;
  order: number | null;
  cardContent: { data: string | null } | null;
  /** A check has found it in its place, where it stays. */
  isValid: boolean;
  /** From 0 to 1: its pop when it is valid, else its shake. */
  progress: Animated.Value;
}
