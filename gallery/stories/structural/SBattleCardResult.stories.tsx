import { SBattleCardResult } from '@/scopes/Home/Home/components/SBattleCardResult';
import { showAlert } from '../../kit/alerts';
import { color, style, text } from '../../kit/controls';
import { portraitOrNull } from '../../kit/pictureControls';
import { story } from '../../kit/story';

export default { title: 'SBattleCardResult' };

const controls = {
  style: style(),
  title: text('Title', 'Who won ?'),
  color: color('Color', '#7D72E9'),
  notice: text('Notice', 'BATTLE RESULT'),
  opponentName: text('Name Player', 'Tiago Rochebrunaise'),
  opponentAvatar: portraitOrNull('Avatar', 'Tiago'),
};

export const Default = {
  name: 'default',
  ...story(controls, props => (
    <SBattleCardResult {...props} onPress={() => showAlert('Launch BATTLE !!!')} />
  )),
};
