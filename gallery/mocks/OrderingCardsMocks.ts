import { orderingCardsContent } from './builders/cards';
import { french } from './sampleText';

export const SOrderingCards = orderingCardsContent({
  id: 2162,
  contentId: 1,
  multilingualId: 2162,
  knowledgeId: 1314,
  question: [16233, 'Classez ces quatre animaux, du plus léger au plus imposant'],
  topLabel: [16232, 'Le plus léger des quatre'],
  bottomLabel: [16231, 'Le plus lourd de ce groupe'],
  explanation: [16230, french(127)],
  cards: [
    [16228, 'Abeille'],
    [16227, 'Marmotte'],
    [16226, 'Chamois'],
    [16229, 'Éléphant'],
  ],
  cardIds: [7, 6, 5, 8],
});

const SONGS = [
  'Lou Marin, Le Phare',
  'Les Cimes, Premier de cordée',
  'Anouk Verdier, Un matin sur le lac',
  'Tiago, Neige bleue',
  'Le Trio du Refuge, La Valse des sapins',
  'Maya Delorme, Plein sud',
  'Noé Valbrune, Sous les étoiles',
  'Salomé, Vent debout',
  'Les Marmottes, Encore cinq minutes',
  'Eliott Roy, Dernière descente',
];

export const SOrderingCardsWithTenCards = orderingCardsContent({
  id: 2241,
  contentId: 3,
  knowledgeId: 1358,
  isDraft: true,
  question: [16733, 'Remettez ces dix chansons dans l’ordre du classement de la saison'],
  topLabel: [16732, 'La première'],
  bottomLabel: [16731, 'La plus loin '],
  explanation: [16730, 'Suivez leurs numéros. '],
  cards: SONGS.map((song, index) => [16720 + index, `${index + 1} - ${song}`]),
  cardIds: SONGS.map((_, index) => 11 + index),
});
