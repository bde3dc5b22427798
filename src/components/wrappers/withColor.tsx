import { type ComponentType, useMemo } from 'react';
import { Color } from '@/customization/Color';

/** Turns the colour text of a property into a `Color`. `useColor` does the same for a colour of the store. */
export const withColor =
  <Props extends { color: Color }>(Component: ComponentType<Props>) =>
  ({ color: text, ...props }: Omit<Props, 'color'> & { color: string }) => {
    const color = useMemo(() => new Color(text), [text]);
    return <Component {...({ ...props, color } as unknown as Props)} />;
  };
