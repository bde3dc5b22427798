import { View } from 'react-native';
import { SInterseason } from '@/scopes/Home/Home/components/SInterseason';
import { showAlert } from '../../kit/alerts';
import { color, colorText, style, text } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story } from '../../kit/story';

export default { title: 'SInterseason' };

const controls = {
  backgroundColor: colorText('Background color : ', '#AA00AA'),
  style: style(),
  title: text('Title', 'Stay tuned!'),
  description: text('Notice', 'A new campaign is coming up for you soon.'),
  buttonContent: text('Content button', 'Learn more!'),
  color: color('Color : ', '#47B756'),
};

export const Default = {
  name: 'default',
  ...story(controls, ({ backgroundColor, ...props }) => (
    <Stage center="vertically">
      <View style={{ backgroundColor }}>
        <SInterseason {...props} onPress={() => showAlert('I love learn')} />
      </View>
    </Stage>
  )),
};
