import { View } from 'react-native';
import { COLORS } from '@/customization/theme';
import { type CardAlert, UCardAlert } from '@/scopes/Home/Home/components/UCardAlert';
import { color, date, style, text } from '../../kit/controls';
import { countdownLabels, HOUR } from '../../kit/countdown';
import { story, type Values } from '../../kit/story';
import { icon } from '../../kit/themeControls';

export default { title: 'UCardAlert' };

const controls = {
  parentStyle: style(
    {
      display: 'flex',
      position: 'absolute',
      width: '100%',
      alignItems: 'center',
      justifyContent: 'center',
      marginTop: 20,
    },
    'Style parent',
  ),
  text: text('Text', 'Daily session: '),
  style: style(),
};

const Pill = ({ parentStyle, ...props }: Values<typeof controls> & CardAlert) => (
  <View style={parentStyle}>
    <UCardAlert {...props} getTranslatedLabels={countdownLabels} />
  </View>
);

export const WithText = { name: 'with text', ...story(controls, Pill) };
export const WithStylizedText = {
  name: 'with stylized text',
  ...story({ ...controls, stylizedContent: text('Stylized', '11h 45min') }, Pill),
};
export const WithCountdown = {
  name: 'with stylized countdown',
  ...story({ ...controls, stylizedContent: date('Date to reach', Date.now() + 2 * HOUR) }, Pill),
};
export const WithIcon = {
  name: 'with icon',
  ...story(
    { ...controls, icon: icon('Icon', 'checkmark-lite'), iconColor: color('Color', COLORS.CORE_SUCCESS) },
    Pill,
  ),
};
