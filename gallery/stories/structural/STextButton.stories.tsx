import { action } from 'storybook/actions';
import { COLORS } from '@/customization/theme';
import { STextButton } from '@/scopes/Ambassador/components/STextButton';
import { color, style, text } from '../../kit/controls';
import { story } from '../../kit/story';
import { icon } from '../../kit/themeControls';

export default { title: 'STextButton' };

const controls = {
  style: style({ backgroundColor: 'red' }),
  content: text('content', 'Type something'),
  iconName: icon('Name', 'info'),
  color: color('Color', COLORS.CORE_BLACK),
};

export const Default = {
  name: 'default',
  ...story(controls, props => <STextButton {...props} onPress={action('onPress')} />),
};
