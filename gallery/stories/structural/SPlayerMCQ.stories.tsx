import { SPlayerMCQ } from '@/scopes/Gameplay/players/mcq/SPlayerMCQ';
import type { SPlayerProps } from '@/scopes/Gameplay/players/SPlayerProps';
import { showScore } from '../../kit/choiceGames';
import { boolean, color, style, text } from '../../kit/controls';
import { story } from '../../kit/story';
import { VIDEO_TEXTS } from '../../mocks/gameTexts';
import {
  fourMCQ,
  fourMultipleMCQ,
  mcqWithVideo,
  threeMCQ,
  threeMultipleMCQ,
  twoSBSMCQ,
  twoUpDownMCQ,
} from '../../mocks/MCQMocks';

export default { title: 'SPlayerMCQ' };

const controls = {
  disabled: boolean('Disabled', false),
  style: style(),
  color: color('Color', '#FFB6AE'),
  buttonContent: text('buttonContent', 'Submit'),
  hidden: boolean('Hidden', false),
};

const playing = (content: SPlayerProps['content']) =>
  story(controls, props => (
    <SPlayerMCQ {...props} {...VIDEO_TEXTS} content={content} onGamePlayed={showScore} />
  ));

export const TwoSBS = { name: 'twoSBS', ...playing(twoSBSMCQ) };
export const TwoUpDown = { name: 'twoUpDown', ...playing(twoUpDownMCQ) };
export const Three = { name: 'three', ...playing(threeMCQ) };
export const Four = { name: 'four', ...playing(fourMCQ) };
export const ThreeMultiple = { name: 'threeMultiple', ...playing(threeMultipleMCQ) };
export const FourMultiple = { name: 'fourMultiple', ...playing(fourMultipleMCQ) };
export const WithVideo = { name: 'with video', ...playing(mcqWithVideo) };
