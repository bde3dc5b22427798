import { SGiftShopPanel } from '@/scopes/Profile/GiftShop/SGiftShopPanel';
import { showAlert } from '../../kit/alerts';
import { boolean, colorText, number, style, text } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'SGiftShopPanel' };

const controls = {
  background: colorText('Page background color', '#DEA1A1'),
  style: style({ borderWidth: 1, borderColor: 'pink' }),
  notice: text('Notice', 'you have'),
  label: text('Label', 'Gift Shop'),
  canShop: boolean('CanShop', true),
  score: number('Score', 1054, { min: 0, max: 1_000_000, step: 10 }),
};

const Panel = ({ background, ...props }: Values<typeof controls>) => (
  <Stage center background={background}>
    <SGiftShopPanel {...props} onPress={() => showAlert('You pressed')} />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Panel) };
