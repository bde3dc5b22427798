import { UPulseDot } from '@/components/motion/UPulseDot';
import { COLORS } from '@/customization/theme';
import { style } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UPulseDot' };

const controls = { style: style({ position: 'absolute', top: 16, left: 16 }) };

const Dot = (props: Values<typeof controls>) => (
  <Stage background={COLORS.CORE_BLACK}>
    <UPulseDot {...props} />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Dot) };
