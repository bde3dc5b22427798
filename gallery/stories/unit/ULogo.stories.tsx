import { View } from 'react-native';
import { ULogo } from '@/scopes/Auth/Landing/ULogo';
import { colorText, style, UNROTATED } from '../../kit/controls';
import { logo } from '../../kit/pictureControls';
import { story, type Values } from '../../kit/story';

export default { title: 'ULogo' };

const controls = {
  backgroundColor: colorText('Background Color', '#DBD7D6'),
  imageUrl: logo(),
  style: style(UNROTATED),
};

const Logo = ({ backgroundColor, ...props }: Values<typeof controls>) => (
  <View style={{ alignSelf: 'center', width: 300, height: 181, marginTop: 100, backgroundColor }}>
    <ULogo {...props} />
  </View>
);

export const Default = { name: 'ULogo', ...story(controls, Logo) };
