import { useState } from 'react';
import { useClock } from '@/scopes/Gameplay/clock/useClock';

const PLAY_TIME = 36_000;

/** A play clock that is started and paused by hand. Each start takes the whole play time for the rest of the way. */
export function usePlayTimer() {
  const clock = useClock();
  const [isPlaying, setIsPlaying] = useState(false);
  return {
    clock,
    playOrPause() {
      if (isPlaying) clock.stop();
      else clock.run(PLAY_TIME);
      setIsPlaying(!isPlaying);
    },
    /** Does nothing during a pause. */
    reset() {
      if (isPlaying) clock.set(0);
      setIsPlaying(false);
    },
  };
}
