import { UText } from '@/components/text/UText';
import { UGameQuestionContainer } from '@/scopes/Gameplay/players/question/UGameQuestionContainer';
import { colorText, text } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UGameQuestionContainer' };

const controls = {
  background: colorText('Background Color', '#B13E3E'),
  content: text('Text', 'Bla bla CAR'),
};

const Container = ({ background, content }: Values<typeof controls>) => (
  <Stage top={40} background={background}>
    <UGameQuestionContainer>
      <UText>{content}</UText>
    </UGameQuestionContainer>
  </Stage>
);

export const Default = { name: 'default', ...story(controls, Container) };
