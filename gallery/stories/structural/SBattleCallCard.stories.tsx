import { SBattleCallCard } from '@/scopes/Home/Home/components/SBattleCallCard';
import { showAlert } from '../../kit/alerts';
import { color, style, text } from '../../kit/controls';
import { story } from '../../kit/story';

export default { title: 'SBattleCallCard' };

const controls = {
  style: style(),
  color: color('color', '#7D72E9'),
  content: text('Content', 'Who are you challenging next?'),
};

export const Default = {
  name: 'default',
  ...story(controls, props => <SBattleCallCard {...props} onPress={() => showAlert('You pressed')} />),
};
