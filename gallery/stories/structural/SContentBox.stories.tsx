import { View } from 'react-native';
import { COLORS } from '@/customization/theme';
import { SContentBox } from '@/scopes/DailySerie/Overview/SContentBox';
import { boolean, style, text } from '../../kit/controls';
import { story, type Values } from '../../kit/story';

export default { title: 'SContentBox' };

const controls = {
  parentStyle: style({ backgroundColor: 'red' }, 'Parent style'),
  style: style(),
  title: text('Title', 'Content box heading'),
  loading: boolean('Loading', true),
  childrenStyle: style({ backgroundColor: COLORS.CORE_SUCCESS, height: 200 }, 'Children style'),
};

const Box = ({ parentStyle, childrenStyle, ...props }: Values<typeof controls>) => (
  <View style={parentStyle}>
    <SContentBox {...props}>
      <View style={childrenStyle} />
    </SContentBox>
  </View>
);

export const Default = { name: 'default', ...story(controls, Box) };
