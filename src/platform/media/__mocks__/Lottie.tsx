import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import type { LottieProps } from '../../contracts';

export const preloadLottie = () => {};

/** Draws nothing, is found by its document's name, and ends a play after the document's length. */
export function Lottie({ source, autoPlay = false, loop = false, onEnd, ref, style }: LottieProps) {
  const [plays, setPlays] = useState(0);
  useImperativeHandle(ref, () => ({ play: () => setPlays(count => count + 1) }), []);

  const reportEnd = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    if (loop || !(autoPlay || plays)) return;
    const timer = setTimeout(() => reportEnd(), (1000 * source.op) / source.fr);
    return () => clearTimeout(timer);
  }, [source, autoPlay, loop, plays]);

  return <View testID={source.nm} style={style} />;
}
