import { View } from 'react-native';
import { SButton } from '@/components/buttons/SButton';
import { SDivider } from '@/components/layout/SDivider';
import { SText } from '@/components/text/SText';
import { color, text } from '../../kit/controls';
import { HeadedPage } from '../../kit/HeadedPage';
import { story, type Values } from '../../kit/story';

export default { title: 'SDivider' };

const SENTENCE = 'What happened before you arrived';

const controls = {
  background: color('background', '#FFFFFF'),
  empty: text('EmptyContent', ''),
  short: text('Content', SENTENCE),
  long: text('LongContent', Array(4).fill(SENTENCE).join(' ')),
  color: color('Color', '#000000'),
};

const Dividers = ({ background, empty, short, long, ...props }: Values<typeof controls>) => (
  <HeadedPage background={background} heading="SContainer with 2 dividers">
    {Object.entries({ HELLO: empty, HELLO2: short, HELLO3: long }).map(([above, content]) => (
      <View key={above}>
        <SText typo="H2" align="center" style={{ margin: 10 }}>
          {above}
        </SText>
        <SDivider {...props} text={content} />
      </View>
    ))}
    <SButton content="Click" />
  </HeadedPage>
);

export const Default = { name: 'default', ...story(controls, Dividers) };
