import { SCampaignStarProgress } from '@/components/progress/SCampaignStarProgress';
import { number, style } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'SCampaignStarProgress' };

const controls = { style: style(), progress: number('Progress', 50) };

const StarProgress = (props: Values<typeof controls>) => (
  <Stage center="vertically" background="#223344">
    <SCampaignStarProgress {...props} />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, StarProgress) };
