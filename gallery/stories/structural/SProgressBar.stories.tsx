import { View } from 'react-native';
import { SProgressBar } from '@/scopes/Profile/SProgressBar';
import { boolean, colorText, style } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';
import { progress } from '../../kit/themeControls';

export default { title: 'SProgressBar' };

const controls = {
  background: colorText('Background Color', '#000000'),
  showsBox: boolean('Show box', false),
  style: style(),
  progressColor: colorText('Progress Color', '#00ff00'),
  remainingColor: colorText('Remaining Color', '#ff0000'),
  progress: progress('progress', 34),
};

const Bar = ({ background, showsBox, ...props }: Values<typeof controls>) => (
  <Stage center="vertically" background={background}>
    <View style={{ backgroundColor: showsBox ? '#f4f5f5' : 'transparent' }}>
      <SProgressBar {...props} />
    </View>
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Bar) };
