import { createElement, type ReactElement } from 'react';
import { Path, type PathProps } from '@/platform/media/svg';

export interface Icon {
  svg: ReactElement<PathProps>;
  viewBox: string;
}

/** A one-colour glyph; whoever draws it gives the fill. */
export const icon = (d: string, props?: PathProps): Icon => ({
  svg: createElement(Path, { d, ...props }),
  viewBox: '0 0 32 32',
});
