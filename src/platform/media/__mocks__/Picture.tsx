import { useEffect, useEffectEvent } from 'react';
import type { PictureProps } from '../../contracts';

/** Is there at once. */
export function Picture({ onLoad }: PictureProps) {
  const report = useEffectEvent(() => onLoad?.());
  useEffect(() => report(), []);
  return null;
}
