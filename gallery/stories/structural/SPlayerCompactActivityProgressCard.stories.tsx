import { action } from 'storybook/actions';
import { SPlayerCompactActivityProgressCard } from '@/scopes/Ambassador/Campaign/SPlayerCompactActivityProgressCard';
import { boolean, object, text } from '../../kit/controls';
import { portrait } from '../../kit/pictureControls';
import { Stage } from '../../kit/Stage';
import { story } from '../../kit/story';

export default { title: 'SPlayerCompactActivityProgressCard' };

const STATUSES = ['played', 'played', 'missed', 'played', 'pending', 'playable', 'playable'] as const;

const controls = {
  profilePictureUrl: portrait('Image url', 'Noé'),
  playerName: text('Player name', 'Noé Valdor'),
  calendar: object(
    'Calendar',
    STATUSES.map((status, index) => ({ key: String(index + 1), isToday: status === 'pending', status })),
  ),
  label: text('Last played label', 'Played: 1 day ago'),
  isTodayDisabled: boolean('Is today disabled', false),
  showBorder: boolean('Show the colored border', true),
};

export const Default = {
  name: 'default',
  ...story(controls, props => (
    <Stage center="vertically">
      <SPlayerCompactActivityProgressCard {...props} onPress={action('onPress')} />
    </Stage>
  )),
};
