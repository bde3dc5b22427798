import { SOngoingBattlePanel } from '@/scopes/Battle/Dashboard/SOngoingBattlePanel';
import { boolean, color, colorText, selectFrom, text } from '../../kit/controls';
import { PEOPLE } from '../../kit/pictureControls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'SOngoingBattlePanel' };

const controls = {
  background: colorText('Background Color', '#b3ecff'),
  label: text('Label', 'You challenged'),
  name: text('Name', 'Noé Saint-Aubertin'),
  color: color('Color', '#2F9E9E'),
  image: selectFrom('Image url', { ...PEOPLE, Empty: null }, 'Noé'),
  hasPlaceholder: boolean('Has Placeholder', false),
};

const Panel = ({ background, ...props }: Values<typeof controls>) => (
  <Stage background={background} top={100} style={{ paddingHorizontal: 16 }}>
    <SOngoingBattlePanel {...props} />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Panel) };
