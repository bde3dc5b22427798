import { View } from 'react-native';
import { STextTouchable } from '@/components/buttons/STextTouchable';
import { COLORS } from '@/customization/theme';
import { boolean, color, select, text } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';
import { icon } from '../../kit/themeControls';

export default { title: 'STextTouchable' };

const controls = {
  background: color('Color', COLORS.CORE_BLACK),
  type: select('Type', ['small', 'standard'], 'standard'),
  content: text('Text', 'Click here'),
  disabled: boolean('Disabled', false),
};

const Touchable = ({ background, ...props }: Values<typeof controls>) => (
  <Stage center="vertically">
    <View style={{ backgroundColor: background.hexString() }}>
      <STextTouchable {...props} color={background.getContrastColor()} />
    </View>
  </Stage>
);

export const Default = { name: 'Default', ...story(controls, Touchable) };
export const WithIcon = {
  name: 'withIcon',
  ...story({ ...controls, icon: icon('Icon', 'search') }, Touchable),
};
