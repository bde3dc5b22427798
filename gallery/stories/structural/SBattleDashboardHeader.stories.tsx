import { SBattleDashboardHeader } from '@/scopes/Battle/Dashboard/SBattleDashboardHeader';
import { Challenge } from '@/store/records/battle';
import { showAlert } from '../../kit/alerts';
import { boolean, color, selectFrom, style } from '../../kit/controls';
import { story, type Values } from '../../kit/story';
import { availableChallenges, currentPlayer } from '../../mocks/BattleMocks';

export default { title: 'SBattleDashboardHeader' };

const many = availableChallenges.map(challenge => Challenge(challenge));
const SETS = {
  oneSent: many.slice(2, 3),
  manySent: many.slice(2),
  oneReceived: many.slice(0, 1),
  manyReceived: many.slice(0, 2),
  many,
};

const controls = {
  challenges: selectFrom('Challenges', SETS, 'oneSent'),
  backgroundColor: color('Color', '#2F9E9E'),
  loading: boolean('Loading', false),
  style: style(),
};

const Header = (props: Values<typeof controls>) => (
  <SBattleDashboardHeader
    {...props}
    playerId={currentPlayer.user.id}
    carouselLabel="Active Battle"
    randomButtonContent="Random battle"
    pendingLabel="Waiting for"
    tagLabel="new battle"
    giveUpLabel="Are you sure you want to decline this challenge?"
    giveUpButtonLabel="Decline"
    getExpiryLabel={() => 'Expire in: 8h'}
    onRandomPress={async () => showAlert('Random pressed')}
    onBattleLaunch={id => showAlert(`Battle launched: ${id}`)}
    onBattleDecline={id => showAlert(`Battle declined: ${id}`)}
  />
);

export const Default = { name: 'default', ...story(controls, Header) };
