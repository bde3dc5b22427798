import { View } from 'react-native';
import { STripleStars } from '@/components/progress/STripleStars';
import { COLORS } from '@/customization/theme';
import { boolean, color, style } from '../../kit/controls';
import { story, type Values } from '../../kit/story';

export default { title: 'STripleStars' };

const controls = {
  style: style(),
  first: boolean('First star', true),
  second: boolean('Second star', true),
  third: boolean('Third star', false),
  outline: boolean('Outline', false),
  colorFull: color('Color Full', '#f0ca57'),
  colorEmpty: color('Color Empty', COLORS.CORE_DISABLED),
};

const Stars = ({ first, second, third, ...props }: Values<typeof controls>) => (
  <View style={{ height: 256, marginTop: 12, padding: 20, backgroundColor: '#ff7e35' }}>
    <STripleStars {...props} score={[first, second, third]} />
  </View>
);

export const Default = { name: 'default', ...story(controls, Stars) };
