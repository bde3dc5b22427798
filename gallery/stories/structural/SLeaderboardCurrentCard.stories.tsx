import { SLeaderboardCurrentCard } from '@/scopes/Leaderboard/Dashboard/SLeaderboardCurrentCard';
import { showAlert } from '../../kit/alerts';
import { boolean, colorText, text } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';
import { PHOTOS } from '../../mocks/pictures';

export default { title: 'SLeaderboardCurrentCard' };

const controls = {
  background: colorText('Background Color', 'rgb(200, 200, 200)'),
  playerRank: text('Rank', '1st'),
  titleCampaign: text('Title', 'Current and active amazing campaign'),
  subtitleCampaign: text('Day', 'DAY 2'),
  showCheckmark: boolean('Played', true),
};

const Card = ({ background, ...props }: Values<typeof controls>) => (
  <Stage background={background} top={100}>
    <SLeaderboardCurrentCard {...props} image={PHOTOS.lake} onPress={() => showAlert('clicked!')} />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Card) };
