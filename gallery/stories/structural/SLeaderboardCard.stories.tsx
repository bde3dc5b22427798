import { SLeaderboardCard } from '@/scopes/Home/Home/components/SLeaderboardCard';
import { showAlert } from '../../kit/alerts';
import { color, selectFrom, style, text } from '../../kit/controls';
import { portraitOrNull, SQUARE_PHOTOS } from '../../kit/pictureControls';
import { story } from '../../kit/story';

export default { title: 'SLeaderboardCard' };

const controls = {
  image: selectFrom('Image', SQUARE_PHOTOS, 'Tea'),
  avatar: portraitOrNull('Avatar'),
  title: text('Title', 'Did you do well?'),
  caption: text('Caption', 'Tap to check your rank'),
  legend: text('Legend', 'Current leader'),
  position: text('Position', '1st'),
  name: text('Name', 'Noé Montclairet'),
  color: color('Color', 'rgb(101, 98, 192)'),
  style: style(),
};

export const Default = {
  name: 'default',
  ...story(controls, props => <SLeaderboardCard {...props} onPress={() => showAlert('onPress')} />),
};
