import { STooltip } from '@/scopes/Gameplay/players/noInteraction/STooltip';
import { color, colorText, selectFrom } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';
import { QUESTIONS } from '../../mocks/gameTexts';

export default { title: 'STooltip' };

const TEXTS = { shortText: 'The question is important', mediumText: QUESTIONS[0], longText: QUESTIONS[2] };

const controls = {
  background: colorText('Component Background', '#ffffff'),
  color: color('Color', '#E78ECF'),
  content: selectFrom('Content', TEXTS, 'mediumText'),
};

const Tooltip = ({ background, ...props }: Values<typeof controls>) => (
  <Stage background={background}>
    <STooltip {...props} />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Tooltip) };
