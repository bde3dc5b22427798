import { View } from 'react-native';
import { SLogo } from '@/scopes/Auth/Landing/SLogo';
import { colorText, style, UNROTATED } from '../../kit/controls';
import { logo } from '../../kit/pictureControls';
import { story, type Values } from '../../kit/story';

export default { title: 'SLogo' };

const controls = {
  first: colorText('View1 Color', '#F7C9D3'),
  second: colorText('View2 Color', '#C8D5F6'),
  third: colorText('View3 Color', '#AEF1FF'),
  imageUrl: logo(),
  style: style(UNROTATED),
};

const Logos = ({ first, second, third, ...props }: Values<typeof controls>) =>
  [first, second, third].map((backgroundColor, index) => (
    <View key={index} style={{ backgroundColor }}>
      <SLogo {...props} />
    </View>
  ));

export const Default = { name: 'SLogo', ...story(controls, Logos) };
