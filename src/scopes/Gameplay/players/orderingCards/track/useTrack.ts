import { useRef } from 'react';
import { useMotion } from '@/components/motion/useMotion';
import { useClock } from '../../../clock/useClock';

/** Without any boost, the track would take so many play times to reach its top. */
const PLAY_TIMES = 2.5;

/** Where the track stands, from 0 to 100: the sum of its rise with time and of the boosts that cards have won. */
export function useTrack(playTime: number, onTop: () => void) {
  const rise = useClock();
  const topTimer = useMotion();
  const state = useRef({ boosts: 0, isFull: false }).current;

  function reachTop() {
    state.isFull = true;
    onTop();
  }

  return {
    rise,
    isFull: () => state.isFull,

    async start() {
      rise.run((1 - rise.read() / 100) * PLAY_TIMES * playTime);
      await topTimer.wait(rise.timeUntil(100 - state.boosts));
      rise.set(100 - state.boosts);
      reachTop();
    },

    stop() {
      topTimer.stop();
      rise.stop();
    },

    /** For a stopped track: where it stands, and what becomes of it once so much of it has been won in all. */
    planBoost(won: number) {
      const room = 100 - rise.read();
      const boostTo = Math.min(won, room);
      return {
        value: rise.read() + state.boosts,
        boostTo,
        onBoosted() {
          state.boosts = boostTo;
          if (won >= room) reachTop();
        },
      };
    },
  };
}
