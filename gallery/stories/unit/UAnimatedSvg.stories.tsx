import { UAnimatedSvg } from '@/components/pictures/UAnimatedSvg';
import { color } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';
import { icon } from '../../kit/themeControls';

export default { title: 'UAnimatedSvg' };

const controls = { name: icon('Icon'), fill: color('Color', '#FF0000') };

const Drawing = (props: Values<typeof controls>) => (
  <Stage center>
    <UAnimatedSvg {...props} height={30} width={30} />
  </Stage>
);

export const Default = { name: 'UAnimatedSvg', ...story(controls, Drawing) };
