import { SEmptyListPlaceholder } from '@/components/lists/SEmptyListPlaceholder';
import { color, style, text } from '../../kit/controls';
import { story } from '../../kit/story';
import { icon } from '../../kit/themeControls';

export default { title: 'SEmptyListPlaceholder' };

const controls = {
  style: style(),
  icon: icon('icon'),
  iconColor: color('icon color', '#000000'),
  content: text('content', 'Nothing matched your request'),
};

export const Default = { name: 'default', ...story(controls, SEmptyListPlaceholder) };
