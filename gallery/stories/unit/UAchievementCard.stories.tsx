import { UAchievementCard } from '@/scopes/Profile/Dashboard/UAchievementCard';
import { showAlert } from '../../kit/alerts';
import { number, selectFrom, style } from '../../kit/controls';
import { story, type Values } from '../../kit/story';
import { BADGES } from '../../mocks/pictures';

export default { title: 'UAchievementCard' };

const controls = {
  style: style(),
  width: number('Width', 100),
  badgeUrl: selectFrom('Badge', BADGES, 'badge1'),
};

const Card = (props: Values<typeof controls>) => (
  <UAchievementCard {...props} onPress={() => showAlert('clicked!')} />
);

export const Default = { name: 'default', ...story(controls, Card) };
