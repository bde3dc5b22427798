import { SCallout } from '@/scopes/Home/Home/components/SCallout';
import { select, style, text } from '../../kit/controls';
import { story } from '../../kit/story';

export default { title: 'SCallout' };

const controls = {
  style: style(),
  label: text('Label', 'Your whole team has played today'),
  color: select('Color', ['default', 'success', 'warning']),
};

export const Default = { name: 'default', ...story(controls, SCallout) };
