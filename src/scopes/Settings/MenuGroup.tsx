import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { SContainer } from '@/components/layout/SContainer';
import { SDivider } from '@/components/layout/SDivider';

/** Rows of a menu on one white card, with a line between them. */
export const MenuGroup = ({ children }: { children: ReactNode }) => (
  <SContainer type="compact">
    {Children.toArray(children)
      .filter(isValidElement)
      .map((row, index) => (
        <Fragment key={row.key}>
          {index > 0 && <SDivider />}
          {row}
        </Fragment>
      ))}
  </SContainer>
);
