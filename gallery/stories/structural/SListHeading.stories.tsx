import { SListHeading } from '@/components/lists/SListHeading';
import { showAlert } from '../../kit/alerts';
import { select, style, text } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'SListHeading' };

const controls = {
  text: text('Text', 'Your documents'),
  filterPlaceholder: text('Placeholder', 'Categories'),
  filterSelection: text('Selection', 'Product information'),
  style: style({ backgroundColor: 'transparent' }),
  filterIconName: select('Icon name', ['battle', 'checkmark', 'ambassador'], 'ambassador'),
};

const ListHeading = (props: Values<typeof controls>) => (
  <Stage top={100}>
    <SListHeading {...props} onFilterPress={() => showAlert('component pressed')} />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, ListHeading) };
