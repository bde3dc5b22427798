import { getRow } from '@/store/gameplayRules';
import { getView } from '../../gameplayViews';
import { type AnswerMediaProps, BackMedia } from './BackMedia';

/** A content's right answer: its spots, its cards, or the picture or video on its back. */
export function AnswerMedia(props: AnswerMediaProps) {
  const Answer = (getRow(props.content) && getView(props.content.gameplayId)?.Answer) ?? BackMedia;
  return <Answer {...props} />;
}
