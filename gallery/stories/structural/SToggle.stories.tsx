import { SToggle } from '@/scopes/Settings/Notifications/SToggle';
import { boolean, select, text } from '../../kit/controls';
import { useToggle } from '../../kit/harness';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'SToggle' };

const controls = {
  background: select('background', ['#481D1D', '#D0F4AC', 'transparent'], 'transparent'),
  content: text('Content', 'Remind me'),
  disabled: boolean('Disabled', false),
};

function Row({ background, ...props }: Values<typeof controls>) {
  const [isOn, flip] = useToggle();
  return (
    <Stage center="horizontally" background={background} style={{ padding: 20 }}>
      <SToggle {...props} toggle={isOn} onPress={flip} />
    </Stage>
  );
}

export const Customizable = { name: 'customizable', ...story(controls, Row) };
