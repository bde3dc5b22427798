import { COLORS } from '@/customization/theme';
import { SDataBoxGrid } from '@/scopes/Ambassador/components/SDataBoxGrid';
import { colorText, object, selectFrom } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story } from '../../kit/story';

export default { title: 'SDataBoxGrid' };

const controls = {
  background: colorText('backgroundColor', COLORS.CORE_SUCCESS),
  items: object('items', [
    { label: 'Activity participation', value: '56%', id: '1' },
    { label: 'Correct answer rate', value: '95%', id: '2' },
    { label: 'Game mastery rate', value: '5%', id: '3' },
    { label: 'Game exposition rate', value: '75%', id: '4' },
  ]),
  colorType: selectFrom('Color type', { Bright: 'bright', Dark: 'dark' }, 'Bright'),
};

export const Default = {
  name: 'default',
  ...story(controls, ({ background, items, colorType }) => (
    <Stage center="vertically" background={background}>
      <SDataBoxGrid items={items.map(({ id, ...box }) => ({ ...box, key: id }))} colorType={colorType} />
    </Stage>
  )),
};
