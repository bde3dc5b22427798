import { SCardBattleChallenge } from '@/scopes/Home/Home/components/SCardBattleChallenge';
import { showAlert } from '../../kit/alerts';
import { color, style, text } from '../../kit/controls';
import { portraitOrNull } from '../../kit/pictureControls';
import { story } from '../../kit/story';

export default { title: 'SCardBattleChallenge' };

const controls = {
  style: style(),
  title: text('title', 'New Challenge!'),
  fullName: text('full name', 'Noé Valbrune'),
  avatar: portraitOrNull('Image url'),
  color: color('Color', '#7D72E9'),
  playLabel: text('Play content', 'Play'),
  declineContent: text('Decline content', 'Decline'),
  giveUpLabel: text('Give Up Label', 'Do you want to give up'),
  giveUpButtonLabel: text('Give Up Button label', 'Confirm'),
};

export const Default = {
  name: 'default',
  ...story(controls, props => (
    <SCardBattleChallenge
      {...props}
      onPlay={() => showAlert('You play!')}
      onDecline={() => showAlert('You gave up you looser')}
    />
  )),
};
