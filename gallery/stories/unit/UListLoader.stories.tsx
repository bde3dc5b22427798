import { UListLoader } from '@/components/motion/UListLoader';
import { Color } from '@/customization/Color';
import { COLORS } from '@/customization/theme';
import { colorText, style, UNROTATED } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UListLoader' };

const controls = {
  background: colorText('Background Color', new Color(COLORS.CORE_ERROR).tint(100).rgbString()),
  style: style(UNROTATED),
};

const Loader = ({ background, ...props }: Values<typeof controls>) => (
  <Stage center background={background}>
    <UListLoader {...props} />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Loader) };
