import { UTag } from '@/components/text/UTag';
import { COLORS } from '@/customization/theme';
import { color, colorText, style, text, UNROTATED } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UTag' };

const controls = {
  background: colorText('Background Color', COLORS.CORE_WHITE),
  content: text('Content', 'new battle'),
  color: color('Color', COLORS.CORE_SUCCESS),
  style: style(UNROTATED),
};

const Tag = ({ background, ...props }: Values<typeof controls>) => (
  <Stage center background={background}>
    <UTag {...props} />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Tag) };
