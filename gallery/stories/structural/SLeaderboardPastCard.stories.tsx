import { SLeaderboardPastCard } from '@/components/lists/SLeaderboardPastCard';
import { showAlert } from '../../kit/alerts';
import { boolean, color, colorText, select, selectFrom, style, text, UNROTATED } from '../../kit/controls';
import { SQUARE_PHOTOS } from '../../kit/pictureControls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'SLeaderboardPastCard' };

const controls = {
  background: colorText('Background Color', 'rgb(26, 198, 255)'),
  image: selectFrom('Avatar url', SQUARE_PHOTOS, 'Tea'),
  status: text('Status', 'Finished'),
  title: text('Title', 'Tea for beginners'),
  isLoaded: boolean('Is Loaded', true),
  fromTo: select('Date', [
    '30 Jan. 2030 - 2 Feb. 2042',
    '18 Nov. 2018 - 29 Jan. 2020',
    '12 Sep. 2017 - 15 Nov. 2034',
    '25 Dec. 2019 - 11 jav. 2020',
  ]),
  playerPosition: text('Position', '1st'),
  color: color('Color', 'rgb(255, 255, 255)'),
  style: style(UNROTATED),
};

const Card = ({ background, ...props }: Values<typeof controls>) => (
  <Stage background={background} top={100}>
    <SLeaderboardPastCard {...props} onPress={() => showAlert('clicked!')} />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Card) };
