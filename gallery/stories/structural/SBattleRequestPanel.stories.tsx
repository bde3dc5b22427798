import { SBattleRequestPanel } from '@/scopes/Battle/Dashboard/SBattleRequestPanel';
import { showAlert } from '../../kit/alerts';
import { boolean, color, colorText, selectFrom, text } from '../../kit/controls';
import { PEOPLE } from '../../kit/pictureControls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'SBattleRequestPanel' };

const controls = {
  background: colorText('Background Color', '#b3ecff'),
  expiryLabel: text('Expiry Label', 'Expires in: 10h'),
  tagLabel: text('Tag Label', 'new battle'),
  name: text('Name', 'Noé Castellane'),
  color: color('Color', '#2F9E9E'),
  image: selectFrom('Image url', { ...PEOPLE, Empty: null }, 'Noé'),
  hasPlaceholder: boolean('Has Placeholder', false),
  giveUpLabel: text('Give Up Label', 'Do you want to give up?'),
  giveUpButtonLabel: text('Give Up Button label', 'Confirm'),
};

const Panel = ({ background, ...props }: Values<typeof controls>) => (
  <Stage background={background} top={100} style={{ paddingHorizontal: 16 }}>
    <SBattleRequestPanel
      {...props}
      challengeId={1}
      index={1}
      onButtonPress={() => showAlert('Battle button pressed')}
      onGiveUpPress={() => showAlert('Give up button pressed')}
    />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Panel) };
