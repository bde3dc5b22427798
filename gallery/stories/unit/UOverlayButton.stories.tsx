import { UOverlayButton } from '@/components/buttons/UOverlayButton';
import { showAlert } from '../../kit/alerts';
import { colorText, style } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UOverlayButton' };

const controls = {
  background: colorText('Background color', '#222A34'),
  style: style({ position: 'absolute', top: 15, right: 15 }),
};

const OverlayButton = ({ background, ...props }: Values<typeof controls>) => (
  <Stage background={background}>
    <UOverlayButton {...props} icon="close" label="Close" onPress={() => showAlert('Button pressed')} />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, OverlayButton) };
