import { type SwipingCardInput, swipingCardsContent } from './builders/cards';
import { picture, type TextInput } from './builders/media';
import { PHOTOS } from './pictures';
import { french } from './sampleText';

const MOUNTAINS = [8694, 'Montagnes'] as const;
/** No card belongs here. */
const DESERTS = [8695, 'Déserts'] as const;
const TOWNS = [8696, 'Mégalopoles'] as const;
const LONG_TOWNS = [8696, 'Grandes villes et mégalopoles'] as const;
const FORESTS = [8697, 'Forêts'] as const;

const QUESTION = 'Dans quel paysage êtes-vous arrivé ?';

function variant(options: readonly TextInput[], question = '') {
  const towns = options.length === 2 ? 1 : 2;
  const lake = { id: 640, option: 0, image: picture(PHOTOS.lake, 3775, 477, 318) };
  const city = { id: 643, option: towns, image: picture(PHOTOS.city, 3787, 591, 394) };
  const peaks = { id: 644, option: 0, image: picture(PHOTOS.open, 3786, 587, 391) };
  const wood: SwipingCardInput = { id: 931, option: 3, text: [12477, 'Bois'] };
  const forest = { id: 645, option: 3, image: picture(PHOTOS.forest, 3785, 585, 390) };
  return swipingCardsContent({
    id: 1054,
    contentId: 139,
    knowledgeId: 463,
    question: [8693, question],
    explanation: [8698, french(151)],
    options,
    cards: options.length === 4 ? [lake, wood, city, peaks, forest] : [lake, city, peaks],
  });
}

export const twoOptionSwipingCard = variant([MOUNTAINS, TOWNS]);
export const twoOptionSwipingCardWithQuestion = variant([MOUNTAINS, TOWNS], 'Where was this one shot?');
export const threeOptionSwipingCard = variant([MOUNTAINS, DESERTS, TOWNS]);
export const threeOptionSwipingCardWithQuestion = variant([MOUNTAINS, DESERTS, LONG_TOWNS], QUESTION);
export const fourOptionSwipingCard = variant([MOUNTAINS, DESERTS, TOWNS, FORESTS]);
export const fourOptionSwipingCardWithQuestion = variant([MOUNTAINS, DESERTS, TOWNS, FORESTS], QUESTION);

const row = fourOptionSwipingCardWithQuestion['Swiping Cards'];

export const fourOptionSwipingCardWithQuestionWithoutMedia = {
  ...fourOptionSwipingCardWithQuestion,
  'Swiping Cards': { ...row, propositions: row.propositions.map(card => ({ ...card, image: null })) },
};
