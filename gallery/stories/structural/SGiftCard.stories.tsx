import { SGiftCard } from '@/scopes/Profile/GiftShop/SGiftCard';
import { showAlert } from '../../kit/alerts';
import { boolean, color, number, style, text } from '../../kit/controls';
import { portraitOrNull } from '../../kit/pictureControls';
import { story, type Values } from '../../kit/story';

export default { title: 'SGiftCard' };

const controls = {
  style: style({ marginTop: 100 }),
  title: text('Title', 'Spend a whole day in the mountains with one of our guides!'),
  image: portraitOrNull('Image', 'Ana'),
  soldOut: boolean('Sold out', false),
  soldOutContent: text('Sold out content : ', 'SOLD OUT'),
  tag: text('Tag', 'only 6 left!'),
  description: text('Description', 'Ana knows every trail by heart. Lunch is on the house.'),
  color: color('Color : ', '#FFC2C2'),
  price: number('Credits : ', 320),
  canBuy: boolean('Can buy : ', true),
  buyContent: text('Buy content : ', 'Buy'),
};

const Card = (props: Values<typeof controls>) => (
  <SGiftCard {...props} giftId={1} onBuy={() => showAlert('Buy gift !')} />
);

export const Default = { name: 'default', ...story(controls, Card) };
