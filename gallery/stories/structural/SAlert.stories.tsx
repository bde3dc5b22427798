import { SAlert } from '@/components/banner/SAlert';
import { select, text } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'SAlert' };

const controls = {
  content: text('Content', 'Sample error text'),
  type: select('Type', ['Success', 'Error', 'Info', 'Replay'], 'Error'),
};

const Alert = (props: Values<typeof controls>) => (
  <Stage center>
    <SAlert {...props} />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Alert) };
