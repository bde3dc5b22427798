import type { Content } from '@/store/records/content';
import type { Plain } from '@/store/records/toPlain';

/** The row of a gameplay whose answer is a picture or a video. */
export const getRowWithBack = (content: Plain<Content>) =>
  content.QCM ?? content.SQCM ?? content['Error Text'] ?? content['Open Question'];

export function getExplanation(content: Plain<Content>): string {
  const row =
    getRowWithBack(content) ??
    content['Picture Spot'] ??
    content['Swiping Cards'] ??
    content['Ordering Cards'];
  return row?.explanation?.data ?? '';
}
