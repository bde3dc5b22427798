import { SCardSystem } from '@/scopes/Home/Home/components/SCardSystem';
import { showAlert } from '../../kit/alerts';
import { color, style, text } from '../../kit/controls';
import { story } from '../../kit/story';
import { icon } from '../../kit/themeControls';

export default { title: 'SCardSystem' };

const controls = {
  style: style(),
  title: text('Title', 'Activate your notifications!'),
  notice: text('Notice', 'Tap to change'),
  backgroundColor: color('Color', '#FFF9CD'),
  icon: icon('Icon', 'notification'),
};

export const Default = {
  name: 'default',
  ...story(controls, props => <SCardSystem {...props} onPress={() => showAlert('Pressed!')} />),
};
