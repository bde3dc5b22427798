import type { ReactNode } from 'react';
import { Page } from '@/components/page/Page';
import { SHeading } from '@/components/text/SHeading';
import type { Color } from '@/customization/Color';

interface HeadedPageProps {
  background: Color;
  /** Stands alone above the component; without it there is a heading before and one after. */
  heading?: string;
  /** The level of the background's tint on which the headings lie. */
  tint?: number;
  children: ReactNode;
}

/** Shows how a block keeps its distance from its neighbours. */
export function HeadedPage({ background, heading, tint = 100, children }: HeadedPageProps) {
  const band = background.tint(tint);
  const look = { color: band.getContrastColor(), style: { backgroundColor: band.hexString() } };
  return (
    <Page background={background}>
      <SHeading content={heading ?? 'Before the component'} {...look} />
      {children}
      {!heading && <SHeading content="After the component" {...look} />}
    </Page>
  );
}
