import { UToggle } from '@/scopes/Settings/Notifications/UToggle';
import { colorText, select } from '../../kit/controls';
import { useToggle } from '../../kit/harness';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UToggle' };

const controls = {
  background: select('background', ['#481D1D', '#D0F4AC', 'transparent'], 'transparent'),
};

const colors = {
  circleColor: colorText('ColorCircle', '#000000'),
  backgroundOnColor: colorText('ColorBackgroundOn', '#00FF00'),
  backgroundOffColor: colorText('ColorBackgroundOff', '#FF0000'),
};

function Toggle({ background, ...props }: Values<typeof controls> & Partial<Values<typeof colors>>) {
  const [isOn, flip] = useToggle();
  return (
    <Stage center="horizontally" background={background} style={{ padding: 20 }}>
      <UToggle {...props} label="Toggle" toggle={isOn} onPress={flip} />
    </Stage>
  );
}

export const Default = { name: 'default', ...story(controls, Toggle) };
export const Customizable = { name: 'customizable', ...story({ ...controls, ...colors }, Toggle) };
