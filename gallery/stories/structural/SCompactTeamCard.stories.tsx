import { action } from 'storybook/actions';
import { SCompactTeamCard } from '@/scopes/Ambassador/Dashboard/SCompactTeamCard';
import { boolean, color, number, style, text } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story } from '../../kit/story';

export default { title: 'SCompactTeamCard' };

const controls = {
  teamInfoTitle: text('teamInfoTitle', 'My team'),
  teamInvitationTitle: text('teamInvitationTitle', 'Create your team'),
  teamInfoNotice: text('teamInfoNotice', 'Active players today'),
  teamInvitationNotice: text('teamInvitationNotice', 'Get started by finding players to add to your team.'),
  teamInfoActionLabel: text('teamInfoActionLabel', 'View team'),
  teamInvitationActionLabel: text('teamInvitationActionLabel', 'Find players'),
  nbrOfActivePlayers: number('nbrOfActivePlayers', 12),
  nbrOfPlayers: number('nbrOfPlayers', 23),
  isLoading: boolean('isLoading', false),
  color: color('color', '#5E1742'),
  style: style(),
};

export const Default = {
  name: 'default',
  ...story(controls, props => (
    <Stage center="vertically">
      <SCompactTeamCard
        {...props}
        onFindPlayers={action('Find players!')}
        onViewTeam={action('View Team!')}
      />
    </Stage>
  )),
};
