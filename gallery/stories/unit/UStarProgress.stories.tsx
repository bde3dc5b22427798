import { COLORS } from '@/customization/theme';
import { UStarProgress } from '@/scopes/DailySerie/Overview/UStarProgress';
import { color, number, style } from '../../kit/controls';
import { story } from '../../kit/story';
import { icon } from '../../kit/themeControls';

export default { title: 'UStarProgress' };

const controls = {
  color: color('Color', COLORS.CORE_STAR),
  current: number('Current', 2),
  total: number('Total', 10),
  icon: icon('Icon', 'star-stylized'),
  style: style(),
};

export const Default = { name: 'default', ...story(controls, UStarProgress) };
