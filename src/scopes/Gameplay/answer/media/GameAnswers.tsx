import { getOrderingAnswers, getSpotAnswers, getSwipingAnswers } from './answerItems';
import type { AnswerMediaProps } from './BackMedia';
import { SAnswerScreenCarousel } from './SAnswerScreenCarousel';
import { SAnswerScreenPictureSpot } from './SAnswerScreenPictureSpot';

export const SpotAnswers = ({ content, color, isInCard }: AnswerMediaProps) => (
  <SAnswerScreenPictureSpot color={color} safeAreaOff={isInCard} data={getSpotAnswers(content)} />
);

export const SwipingAnswers = ({ content, color, isInCard }: AnswerMediaProps) => (
  <SAnswerScreenCarousel color={color} safeAreaOff={isInCard} data={getSwipingAnswers(content)} />
);

export const OrderingAnswers = ({ content, color, isInCard }: AnswerMediaProps) => (
  <SAnswerScreenCarousel color={color} safeAreaOff={isInCard} data={getOrderingAnswers(content)} />
);
