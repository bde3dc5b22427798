import { UGameSelectorBox } from '@/scopes/Gameplay/players/mcq/UGameSelectorBox';
import { selectorType } from '../../kit/choiceGames';
import { boolean, style, text, UNROTATED } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UGameSelectorBox' };

const controls = {
  content: text('Content', 'Hello this is an answer'),
  type: selectorType('Type'),
  style: style(UNROTATED),
  disabled: boolean('Disabled', false),
  hideText: boolean('Hide Text', false),
  hidden: boolean('Hidden', false),
};

const Box = (props: Values<typeof controls>) => (
  <Stage center>
    <UGameSelectorBox {...props} />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Box) };
