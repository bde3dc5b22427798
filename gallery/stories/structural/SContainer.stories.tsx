import { SButton } from '@/components/buttons/SButton';
import { SContainer } from '@/components/layout/SContainer';
import { SText } from '@/components/text/SText';
import { color, select } from '../../kit/controls';
import { HeadedPage } from '../../kit/HeadedPage';
import { story, type Values } from '../../kit/story';

export default { title: 'SContainer' };

const controls = {
  background: color('background', '#CCCCFF'),
  type: select('Type', ['standard', 'compact', 'card', 'carousselCard', 'actionCard', 'systemCard']),
};

const Containers = ({ background, type }: Values<typeof controls>) => (
  <HeadedPage background={background}>
    {[1, 2, 3].map(key => (
      <SContainer key={key} type={type}>
        <SText typo="H2" align="center">
          HELLO
        </SText>
        <SButton content="Click" />
      </SContainer>
    ))}
  </HeadedPage>
);

export const Default = { name: 'SContainer', ...story(controls, Containers) };
