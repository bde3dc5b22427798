import { Page } from '@/components/page/Page';
import type { WholeGameProps } from '../SPlayerProps';
import { getOrderingProps } from './orderingProps';
import { SPlayerOrderingCards } from './SPlayerOrderingCards';

export const OrderingScreen = ({ content, orderingColors, onScore }: WholeGameProps) => (
  <Page background={orderingColors[0]} scrollEnabled={false} forceInsetTop={false} forceInsetBottom={false}>
    <SPlayerOrderingCards content={content} onGamePlayed={onScore} {...getOrderingProps(orderingColors)} />
  </Page>
);
