import { Dimensions } from 'react-native';
import { USlash } from '@/scopes/Battle/Play/USlash';
import { color, slider } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'USlash' };

const { width, height } = Dimensions.get('window');

const controls = {
  color1: color('Color', '#2f7f78'),
  color2: color('Color2', '#1aada0'),
  width: slider('width', 200, { min: 10, max: width }),
  height: slider('height', 100, { min: 10, max: height }),
};

const Slash = (props: Values<typeof controls>) => (
  <Stage center>
    <USlash {...props} />
  </Stage>
);

export const Default = { name: 'USlash', ...story(controls, Slash) };
