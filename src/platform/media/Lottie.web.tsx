import type { AnimationItem, LottiePlayer } from 'lottie-web';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { currentValue } from '@/utils/currentValue';
import { retry } from '@/utils/retry';
import { wait } from '@/utils/wait';
import type { LottieProps } from '../contracts';
import { useReducedMotion } from '../display/reducedMotion';

let loading: Promise<{ default: LottiePlayer }> | undefined;

/**
 * Gives nothing when the script does not come; the next screen then asks again. No animation is worth the page of a
 * new version, which would end the game that is being played.
 */
async function loadLibrary() {
  loading ??= retry(() => import('lottie-web/build/player/lottie_light'), 1_000, 30_000);
  const library = await loading.catch(() => {
    loading = undefined;
  });
  // Each document is built in a task of its own: ten in one would hold up the screen.
  await wait(0);
  return library?.default;
}

/** Fetches the player's script before a screen needs it. */
export const preloadLottie = () => void loadLibrary();

const ASPECT_RATIOS = { cover: 'xMidYMid slice', contain: 'xMidYMid meet' };

export function Lottie({
  source,
  progress,
  autoPlay = false,
  loop = false,
  fit = 'contain',
  onEnd,
  ref,
  style,
}: LottieProps) {
  const box = useRef<HTMLDivElement>(null);
  const isStill = useReducedMotion() && loop;
  const [player, setPlayer] = useState<AnimationItem>();
  const reportEnd = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    let isWanted = true;
    let created: AnimationItem | undefined;
    loadLibrary().then(lottie => {
      if (!lottie || !isWanted || !box.current) return;
      created = lottie.loadAnimation({
        container: box.current,
        // The library writes into the document.
        animationData: structuredClone(source),
        autoplay: false,
        loop,
        rendererSettings: { preserveAspectRatio: ASPECT_RATIOS[fit] },
      });
      // A document of thirty frames a second is not drawn sixty times.
      created.setSubframe(false);
      created.addEventListener('complete', () => reportEnd());
      setPlayer(created);
    });
    return () => {
      isWanted = false;
      created?.destroy();
      setPlayer(undefined);
    };
  }, [source, loop, fit]);

  useEffect(() => {
    if (autoPlay && !isStill) player?.play();
    else player?.pause();
  }, [player, autoPlay, isStill]);

  // Counted, so that a play asked for before the library has arrived is not lost.
  const [plays, setPlays] = useState(0);
  useImperativeHandle(ref, () => ({ play: () => setPlays(count => count + 1) }), []);
  useEffect(() => {
    if (plays) player?.goToAndPlay(0, true);
  }, [player, plays]);

  useEffect(() => {
    if (!player || !progress) return;
    // Nothing is drawn at `totalFrames` itself.
    const show = (value: number) => player.goToAndStop(value * (player.totalFrames - 1), true);
    show(currentValue(progress));
    const listener = progress.addListener(({ value }) => show(value));
    return () => progress.removeListener(listener);
  }, [player, progress]);

  return (
    <View aria-hidden style={[styles.box, style]}>
      <div ref={box} style={canvas} />
    </View>
  );
}

const canvas = { position: 'absolute', inset: 0, contain: 'strict' } as const;

const styles = StyleSheet.create({ box: { pointerEvents: 'none' } });
