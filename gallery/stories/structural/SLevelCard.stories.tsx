import { SLevelCard } from '@/scopes/Profile/Dashboard/SLevelCard';
import { boolean, color, selectFrom, style } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';
import { BADGES } from '../../mocks/pictures';

export default { title: 'SLevelCard' };

const { badge1, badge2, badge3 } = BADGES;

const controls = {
  style: style(),
  acquired: boolean('Acquired', true),
  badgeUrl: selectFrom('Badge', { badge1, badge2, badge3 }, 'badge1'),
  backgroundColor: color('BackgroundColor', '#fff0f0'),
};

const Card = (props: Values<typeof controls>) => (
  <Stage center>
    <SLevelCard {...props} />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Card) };
