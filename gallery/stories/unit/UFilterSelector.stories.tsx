import { UFilterSelector } from '@/components/lists/UFilterSelector';
import { showAlert } from '../../kit/alerts';
import { select, style, text } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UFilterSelector' };

const controls = {
  placeholder: text('Placeholder', 'Categories'),
  selection: text('Selection', 'Product information'),
  iconName: select('Icon name', ['battle', 'checkmark', 'ambassador'], 'ambassador'),
  style: style(),
};

const Selector = (props: Values<typeof controls>) => (
  <Stage center="horizontally" top={100}>
    <UFilterSelector {...props} onPress={() => showAlert('component pressed')} />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Selector) };
