import { useEffect, useEffectEvent } from 'react';
import type { PictureProps } from '../../contracts';

/** Loads immediately. */
export function Picture({ onLoad }: PictureProps) {
  const report = useEffectEvent(() => onLoad?.());
  useEffect(() => report(), []);
  return null;
}
