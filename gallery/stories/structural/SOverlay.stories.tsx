import { SButton } from '@/components/buttons/SButton';
import { SOverlay } from '@/scopes/Gameplay/hud/SOverlay';
import { showAlert } from '../../kit/alerts';
import { style } from '../../kit/controls';
import { story, type Values } from '../../kit/story';

export default { title: 'SOverlay' };

const controls = { style: style() };

const Overlay = (props: Values<typeof controls>) => (
  <>
    <SButton content="Reload" onPress={() => showAlert('You succeed to click on button!!')} />
    <SOverlay {...props} zIndex={10} />
  </>
);

export const Default = { name: 'default', ...story(controls, Overlay) };
