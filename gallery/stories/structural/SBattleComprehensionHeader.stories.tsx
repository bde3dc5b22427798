import { SBattleComprehensionHeader } from '@/scopes/Battle/Play/comprehension/SBattleComprehensionHeader';
import { boolean, color, number, selectFrom, text } from '../../kit/controls';
import { PEOPLE, portraitOrNull } from '../../kit/pictureControls';
import { story, type Values } from '../../kit/story';

export default { title: 'SBattleComprehensionHeader' };

const { Noé, Maya, Lou, Tiago } = PEOPLE;

const controls = {
  imageLeftPlayer: portraitOrNull('Image left'),
  imageRightPlayer: selectFrom('Image right', { Noé, Maya, Lou, Tiago, Null: null }, 'Tiago'),
  scoreLeftPlayer: number('Score left', 888),
  scoreRightPlayer: number('Score right', 888),
  unit: text('Score content', 'points'),
  isChallenger: boolean('Challenger', false),
  color: color('Color', '#2F9E9E'),
};

const Header = ({ unit, ...props }: Values<typeof controls>) => (
  <SBattleComprehensionHeader {...props} scoreLeftContent={unit} scoreRightContent={unit} />
);

export const Default = { name: 'default', ...story(controls, Header) };
