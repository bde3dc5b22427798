import { action } from 'storybook/actions';
import { SOngoingActivityReportCard } from '@/scopes/Home/Home/components/SOngoingActivityReportCard';
import { color, select, style, text } from '../../kit/controls';
import { story } from '../../kit/story';
import { PHOTOS, PORTRAITS } from '../../mocks/pictures';

export default { title: 'SOngoingActivityReportCard' };

const controls = {
  status: select('Player status', ['played', 'pending']),
  style: style(),
  image: text('Image URL', PHOTOS.office),
  title: text('Title', 'AMBASSADOR REPORT'),
  content: text('Content', 'Is your team playing?'),
  dataLabel: text('Data Label', 'Participation rate'),
  dataValue: text('Data Value', '23%'),
  calloutLabel: text(
    'Callout Label',
    'Well done! Everybody in your team has played today. Keep up the great work!',
  ),
  calloutColor: select('Callout Color', ['default', 'success', 'warning'], 'success'),
  buttonLabel: text('Button Label', 'Your team'),
  buttonColor: color('Button Color', '#D95858'),
};

const playersOf = (length: number) =>
  Array.from({ length }, (_, id) => ({
    id,
    firstName: `Firstname ${id + 1}`,
    profilePictureUrl: PORTRAITS[1],
  }));

const withPlayers = (count: number) =>
  story(controls, ({ status, ...props }) => (
    <SOngoingActivityReportCard
      {...props}
      players={playersOf(count)}
      getPlayerStatus={() => status}
      onButtonPress={action('onButtonPress')}
    />
  ));

export const Default = { name: 'default', ...withPlayers(0) };
export const Two = { name: '2 players', ...withPlayers(2) };
export const Three = { name: '3 players', ...withPlayers(3) };
