import { QCM_FORMAT } from '@/utils/constants';
import { type MCQInput, mcqContent } from './builders/choices';
import { picture, video } from './builders/media';
import { PHOTOS } from './pictures';
import { french } from './sampleText';

const FORECAST = [10525, 'Consulter la météo pour la journée'] as const;
const FRIEND = [10524, 'Prévenir un ami du parcours'] as const;
const WATER = [10523, 'Remplir sa gourde à moitié'] as const;
const TWO = [FORECAST, FRIEND];
const THREE = [WATER, FRIEND, FORECAST];
const FOUR = [[10523, 'Approvisionner'], FRIEND, FORECAST, [10569, 'Bronzer']] as const;

const variant = (input: MCQInput) =>
  mcqContent({
    id: 1362,
    contentId: 433,
    knowledgeId: 668,
    question: [10527, 'Que faut-il faire avant de partir en balade ?'],
    explanation: [10526, french(197)],
    imageFront: picture(PHOTOS.lake, 5067, 1611, 1073),
    imageBack: picture(PHOTOS.forest, 5069, 727, 484),
    ...input,
  });

export const twoSBSMCQ = variant({ formatId: QCM_FORMAT.TWO_SBS, choices: TWO, right: [0] });
export const twoUpDownMCQ = variant({ formatId: QCM_FORMAT.TWO_UP_DOWN, choices: TWO, right: [0] });
export const threeMCQ = variant({ choices: THREE, right: [2] });
export const fourMCQ = variant({ choices: FOUR, right: [2], multilingualId: 1362 });
export const threeMultipleMCQ = variant({ choices: THREE, right: [2, 0] });
export const fourMultipleMCQ = variant({ choices: FOUR, right: [2, 1] });

export const mcqWithVideo = mcqContent({
  id: 1051,
  contentId: 308,
  knowledgeId: 462,
  question: [8681, 'Le héros de ce film...'],
  explanation: [8680, french(198)],
  choices: [
    [8677, 'est un très grand lapin blanc'],
    [8678, 'vit dans un terrier au pied d’un bouleau'],
    [8679, 'déteste les papillons'],
  ],
  right: [0, 1],
  imageFront: picture(PHOTOS.open, 3768, 1627, 1084),
  imageBack: picture(PHOTOS.forest, 3769, 1627, 1084),
  videoFront: video(67),
});
