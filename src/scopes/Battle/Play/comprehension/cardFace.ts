import { getRowWithBack } from '@/scopes/Gameplay/answer/answerRows';
import type { Content } from '@/store/records/content';
import type { Plain } from '@/store/records/toPlain';

/** The picture and the question by which the player knows a content again. */
export function cardFace(content: Plain<Content>) {
  const { 'Picture Spot': spots, 'Swiping Cards': swiping } = content;
  const row = getRowWithBack(content);
  const asking = content.QCM ?? content.SQCM ?? content['Open Question'] ?? swiping;
  return {
    image: (spots?.image ?? swiping?.propositions[0]?.image ?? row?.imageFront)?.url,
    question: asking?.question?.data,
  };
}
