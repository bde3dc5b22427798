import { useState } from 'react';
import { View } from 'react-native';
import { SListItemSelector } from '@/components/forms/SListItemSelector';
import { COLORS } from '@/customization/theme';
import { showAlert } from '../../kit/alerts';
import { color } from '../../kit/controls';
import { HeadedPage } from '../../kit/HeadedPage';
import { story, type Values } from '../../kit/story';

export default { title: 'SListItemSelector' };

const LANGUAGES = ['English', 'French', 'German', 'Dutch'].map((label, index) => ({ label, id: index + 1 }));
type Language = (typeof LANGUAGES)[number];

const controls = {
  background: color('background', '#FFFFFF'),
  color: color('Color', COLORS.CORE_BLACK),
  secondaryColor: color('Secondary color', COLORS.CORE_WHITE),
};

function Selector({ background, ...props }: Values<typeof controls> & { list: Language[] }) {
  const [selectedItem, setSelectedItem] = useState<Language | null>(null);
  const choose = async (item: Language | null) => {
    setSelectedItem(item);
    return item;
  };
  return (
    <HeadedPage background={background}>
      <SListItemSelector
        {...props}
        labelPath="label"
        header={<View />}
        footer={<View />}
        selectedItem={selectedItem}
        onButtonClicked={choose}
        onRequestEnd={item => item && showAlert(`The button clicked is ${item.label}`)}
      />
    </HeadedPage>
  );
}

const withItems = (count: number) =>
  story(controls, props => <Selector {...props} list={LANGUAGES.slice(0, count)} />);

export const One = { name: '1 item', ...withItems(1) };
export const Two = { name: '2 items', ...withItems(2) };
export const Three = { name: '3 items', ...withItems(3) };
export const Four = { name: '4 items', ...withItems(4) };
