import { createContext } from 'react';

const LONG_QUESTION = 80;

export const questionTypo = (text: string) => (text.length > LONG_QUESTION ? 'BODY2' : 'BODY1');

/** Under the HUD, which asks the question itself, a player's block only keeps its room: nothing is read aloud twice. */
export const IsUnderHUD = createContext(false);
