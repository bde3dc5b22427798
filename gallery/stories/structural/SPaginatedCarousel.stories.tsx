import { SPaginatedCarousel } from '@/components/lists/SPaginatedCarousel';
import { SOngoingBattlePanel } from '@/scopes/Battle/Dashboard/SOngoingBattlePanel';
import { color, colorText, select } from '../../kit/controls';
import { SQUARE_PHOTOS } from '../../kit/pictureControls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'SPaginatedCarousel' };

const controls = {
  background: colorText('Background Color', '#f2ffcc'),
  type: select('Type', ['standard', 'tall']),
  color: color('Color', '#2F9E9E'),
};

const ITEMS = [
  { key: '0', image: SQUARE_PHOTOS.Tea, name: 'Lou Rey', label: 'Oops' },
  { key: '1', image: SQUARE_PHOTOS.River, name: 'Tiago Valmonte', label: 'Down by the old mill' },
  { key: '2', image: SQUARE_PHOTOS.Camera, name: 'Maya Okoro', label: 'Say cheese' },
  { key: '3', image: SQUARE_PHOTOS.Autumn, name: 'Ana Belcastrini', label: 'Sunset' },
  { key: '4', image: SQUARE_PHOTOS.Honey, name: 'Noé Brive', label: 'Waiting for ' },
];

const Carousel = ({ background, ...props }: Values<typeof controls>) => (
  <Stage background={background} top={100}>
    <SPaginatedCarousel
      {...props}
      items={ITEMS}
      renderItem={({ item: { label, name, image } }) => (
        <SOngoingBattlePanel label={label} name={name} image={image} color={props.color} />
      )}
    />
  </Stage>
);

export const Default = { name: 'Default', ...story(controls, Carousel) };
