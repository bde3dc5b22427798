import { SLeaderboardListItem } from '@/components/progress/SLeaderboardListItem';
import { showAlert } from '../../kit/alerts';
import { boolean, color, colorText, number, text } from '../../kit/controls';
import { portrait } from '../../kit/pictureControls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';
import { GIFS, PORTRAITS } from '../../mocks/pictures';

export default { title: 'SLeaderboardListItem' };

const controls = {
  background: colorText('Background Color', 'rgb(26, 198, 255)'),
  isFav: boolean('isFav', false),
  isExpert: boolean('isExpert', false),
  expertStarColor: color('Expert star Color', 'rgb(217,80,45)'),
  expertCircleColor: color('Expert circle Color', 'rgb(255,215,205)'),
  rank: number('Rank', 15),
  name: text('Name', 'Noé Valbrune'),
  score: number('Score', 25),
  avatar: portrait('Image url'),
  loading: boolean('Loading', false),
  color: color('Color', 'rgb(255, 0, 0)'),
  pointsLabel: text('Points Label', 'Points'),
  isCurrentPlayer: boolean('Is Current Player', true),
};

const AHEAD = [
  { rank: 1, name: 'Le roi des sommets', score: 42, avatar: PORTRAITS[3] },
  { rank: 2, name: 'Eliott Roy', score: 38, avatar: PORTRAITS[5] },
  { rank: 3, name: 'Marie-Clémentine de Montclairet-Valbrune', score: 30, avatar: PORTRAITS[2] },
];
const BEHIND = [
  { rank: 21, name: 'Inès Marin', score: 12, avatar: PORTRAITS[4] },
  { rank: 42, name: 'Salut vous', score: 6, avatar: GIFS.portrait },
];

function Rows({ background, expertStarColor, expertCircleColor, ...own }: Values<typeof controls>) {
  const shared = { isFav: own.isFav, isExpert: own.isExpert, onAvatarPress: () => showAlert('Clicked !') };
  const drawRow = (row: (typeof AHEAD)[number]) => (
    <SLeaderboardListItem
      {...row}
      {...shared}
      key={row.rank}
      playerId={row.rank}
      pointsLabel="Points"
      expertStarColor={expertStarColor}
      expertCircleColor={expertCircleColor}
    />
  );
  return (
    <Stage top={100} background={background}>
      {AHEAD.map(drawRow)}
      <SLeaderboardListItem {...own} {...shared} playerId={4} />
      {BEHIND.map(drawRow)}
    </Stage>
  );
}

export const Default = { name: 'default', ...story(controls, Rows) };
