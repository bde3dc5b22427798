import { UActivityProgressNode } from '@/components/progress/UActivityProgressNode';
import { select } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UActivityProgressNode' };

const controls = { status: select('status', ['played', 'missed', 'playable', 'pending']) };

const Node = (props: Values<typeof controls>) => (
  <Stage center>
    <UActivityProgressNode {...props} />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Node) };
