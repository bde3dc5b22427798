import { useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { useReducedMotion } from '@/platform/display/reducedMotion';
import { type Loop, type LoopStops, MOVES, type Move } from './loop';

const UNITS: Partial<Record<Move, string>> = { translateX: 'px', translateY: 'px', rotate: 'deg' };

const FRAMES = Array.from({ length: 41 }, (_, frame) => frame / 40);

/** The value between the stops on both sides of a point. */
function readAt(point: number, at: number[], values: number[]): number {
  const next = at.findIndex(stop => stop > point);
  const [before = 0, after = before] = next < 0 ? values.slice(-1) : values.slice(Math.max(next - 1, 0));
  const [start = 0, end = 1] = at.slice(Math.max(next - 1, 0));
  const share = next > 0 ? (point - start) / (end - start) : 0;
  return before + share * (after - before);
}

// The toolkit's types know only what a phone can do.
const PAUSED = { animationPlayState: 'paused' } as ViewStyle;

/** The browser runs the animation by itself, also while the script is busy, and draws nothing again for it. */
export function useLoop({ duration, delay = 0, easing, isOnce }: Loop, things: LoopStops[]) {
  const isStill = useReducedMotion() && !isOnce;
  const [styles] = useState(() =>
    things.map(({ at, opacity, ...moves }) => {
      const draw = (point: number) => ({
        transform:
          MOVES.flatMap(move => {
            const values = moves[move];
            return values ? `${move}(${readAt(point, at, values)}${UNITS[move] ?? ''})` : [];
          }).join(' ') || 'none',
        ...(opacity && { opacity: readAt(point, at, opacity) }),
      });
      const keyframes = FRAMES.map(time => [`${100 * time}%`, draw(easing(time))]);
      const { thing } = StyleSheet.create({
        // The toolkit's types know only what a phone can do.
        thing: {
          animationKeyframes: [Object.fromEntries(keyframes)],
          animationDuration: `${duration}ms`,
          animationDelay: `${delay}ms`,
          animationTimingFunction: 'linear',
          animationIterationCount: isOnce ? 1 : 'infinite',
          animationFillMode: isOnce ? 'both' : 'none',
        } as ViewStyle,
      });
      return thing;
    }),
  );
  return isStill ? styles.map(style => [style, PAUSED]) : styles;
}
