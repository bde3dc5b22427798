import { useReducer, useState } from 'react';
import { type Animated, Easing } from 'react-native';
import { timing, useScriptValue } from '@/components/motion/animations';
import { useMotion } from '@/components/motion/useMotion';

export function useToggle(initial = false) {
  const [isOn, setIsOn] = useState(initial);
  return [isOn, () => setIsOn(wasOn => !wasOn), setIsOn] as const;
}

/** A key, and the step that raises it: what carries the key starts anew, with its entrance. */
export const useRemount = () => useReducer((key: number) => key + 1, 0);

/** A flag that clears itself some time after it was set. */
export function useTimedFlag(duration: number) {
  const motion = useMotion();
  const [isOn, setIsOn] = useState(false);
  const start = async () => {
    motion.stop();
    setIsOn(true);
    await motion.wait(duration);
    setIsOn(false);
  };
  return [isOn, start] as const;
}

type Timing = Pick<Animated.TimingAnimationConfig, 'duration' | 'easing' | 'delay'>;

export const linear = (duration: number): Timing => ({ duration, easing: Easing.linear });

/** An animated value and its runs. A run that is stopped, or whose story is left, never resolves. */
export function useRun(initial = 0) {
  const motion = useMotion();
  const value = useScriptValue(initial);
  const [steps] = useState(() => ({
    value,
    /** From where the value stands. */
    runTo: (target: number, options: Timing) => motion.run(timing(value, target, options)),
    stop: motion.stop,
    reset() {
      motion.stop();
      value.setValue(initial);
    },
  }));
  return steps;
}
