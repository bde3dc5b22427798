import { View } from 'react-native';
import { COLORS } from '@/customization/theme';
import { UDataBox } from '@/scopes/Ambassador/components/UDataBox';
import { colorText, selectFrom, text } from '../../kit/controls';
import { story } from '../../kit/story';

export default { title: 'UDataBox' };

const controls = {
  backgroundColor: colorText('Background color', COLORS.CORE_SUCCESS),
  label: text('label', 'Team participation'),
  value: text('value', '56%'),
  colorType: selectFrom('Color type', { Bright: 'bright', Dark: 'dark' }, 'Bright'),
};

export const Default = {
  name: 'default',
  ...story(controls, ({ backgroundColor, ...props }) => (
    <View style={{ backgroundColor, padding: 10 }}>
      <UDataBox {...props} />
    </View>
  )),
};
