import { useState } from 'react';
import { SListTabBar } from '@/components/lists/SListTabBar';
import { color, colorText } from '../../kit/controls';
import { story, type Values } from '../../kit/story';

export default { title: 'SListTabBar' };

const controls = {
  color: color('Color', '#288686'),
  backgroundColor: colorText('Background Color', '#333333'),
};

function Tabs({ backgroundColor, ...props }: Values<typeof controls> & { items: [string, ...string[]] }) {
  const [selectedItem, setSelectedItem] = useState(props.items[0]);
  return (
    <SListTabBar
      {...props}
      selectedItem={selectedItem}
      onPress={setSelectedItem}
      style={{ backgroundColor }}
    />
  );
}

const withItems = (...items: [string, ...string[]]) =>
  story(controls, props => <Tabs {...props} items={items} />);

export const Two = { name: '2 items', ...withItems('Favorites', 'All') };
export const Three = { name: '3 items', ...withItems('Recently played', 'Favorites', 'All') };
