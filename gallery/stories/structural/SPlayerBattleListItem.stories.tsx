import { SPlayerBattleListItem } from '@/scopes/Battle/opponents/SPlayerBattleListItem';
import { wait } from '@/utils/wait';
import { showAlert } from '../../kit/alerts';
import { boolean, color, colorText, number, text } from '../../kit/controls';
import { portrait } from '../../kit/pictureControls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'SPlayerBattleListItem' };

const controls = {
  background: colorText('Background Color', 'rgb(200, 200, 200)'),
  image: portrait('Image url'),
  name: text('Name', 'Captain Marigold'),
  numberPlayed: text('Played', '200'),
  numberWon: number('Won', 4),
  victoriesLabel: text('victories label', 'victories'),
  loading: boolean('Loading', false),
  alreadyChallenged: boolean('Challenged', false),
  isFav: boolean('isFav', false),
  isExpert: boolean('isExpert', false),
  expertStarColor: color('Expert star Color', 'rgb(217,80,45)'),
  expertCircleColor: color('Expert circle Color', 'rgb(255,215,205)'),
};

const Row = ({ background, ...props }: Values<typeof controls>) => (
  <Stage background={background} top={100}>
    <SPlayerBattleListItem
      {...props}
      playerId={1}
      onPress={() => wait(2000)}
      onRequestEnd={() => showAlert('Click')}
    />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Row) };
