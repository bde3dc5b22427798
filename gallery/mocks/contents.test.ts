import type { Content } from '@/store/records/content';
import type { Plain } from '@/store/records/toPlain';
import { orderingCardsContent, swipingCardsContent } from './builders/cards';
import { mcqContent, smcqContent } from './builders/choices';
import { recordForm } from './builders/recordForm';
import { pictureSpotContent } from './builders/spots';
import { errorTextContent, noInteractionContent, openQuestionContent } from './builders/words';
import * as errorTexts from './ErrorTextMocks';
import * as mcqs from './MCQMocks';
import * as pages from './NoInteractionContentMocks';
import * as orderings from './OrderingCardsMocks';
import * as spots from './PictureSpotMocks';
import * as smcqs from './SMCQMocks';
import * as swipings from './SwipingCardsMocks';

const CONTENTS: Record<string, Plain<Content>> = {
  ...mcqs,
  ...smcqs,
  ...errorTexts,
  ...pages,
  ...orderings,
  ...spots,
  ...swipings,
  mcq: mcqContent(),
  smcq: smcqContent(),
  errorText: errorTextContent(),
  openQuestion: openQuestionContent(),
  noInteraction: noInteractionContent(),
  pictureSpot: pictureSpotContent(),
  swipingCards: swipingCardsContent(),
  orderingCards: orderingCardsContent(),
};

test.each(Object.entries(CONTENTS))('%s is to a player what its record would be', (_, content) => {
  expect(content).toMatchObject(recordForm(content));
});

test.each(Object.entries(errorTexts))('the wrong words of %s stand on words of its text', (_, content) => {
  const row = content['Error Text'];
  const places = Object.keys(row?.substitutePositions ?? {}).map(Number);
  expect(places).toHaveLength(row?.substitutes.length ?? -1);
  expect(Math.max(...places)).toBeLessThan(row?.originalText?.data.split(' ').length ?? 0);
});
