import { View } from 'react-native';
import { UTextTouchable } from '@/components/buttons/UTextTouchable';
import { COLORS } from '@/customization/theme';
import { showAlert } from '../../kit/alerts';
import { boolean, color, colorText, number, text } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';
import { align, icon, typography } from '../../kit/themeControls';

export default { title: 'UTextTouchable' };

const controls = {
  content: text('Text', 'hello'),
  backgroundColor: colorText('Background Color', COLORS.CORE_BLACK),
  align: align(),
  typo: typography('Typo'),
  color: color('Color', COLORS.CORE_WHITE),
  padding: number('Padding', 5),
  numberOfLines: number('Number of lines', 0),
  disabled: boolean('Disabled', false),
};

const Band = ({ backgroundColor, ...props }: Values<typeof controls> & { onPress?: () => void }) => (
  <Stage center="vertically">
    <View style={{ height: 100, alignItems: 'center', justifyContent: 'center', backgroundColor }}>
      <UTextTouchable {...props} />
    </View>
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Band) };
export const WithIcon = { name: 'withIcon', ...story({ ...controls, icon: icon('Icon', 'search') }, Band) };
export const WithEvent = {
  name: 'with event',
  ...story(controls, props => <Band {...props} onPress={() => showAlert('Button pressed')} />),
};
