import { COLORS } from '@/customization/theme';
import { SGameQuestion } from '@/scopes/Gameplay/players/question/SGameQuestion';
import { boolean, color, colorText, text } from '../../kit/controls';
import { useRemount } from '../../kit/harness';
import { PlainButton } from '../../kit/PlainButton';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';
import { QUESTIONS } from '../../mocks/gameTexts';

export default { title: 'SGameQuestion' };

const controls = {
  content: text('Content', QUESTIONS[0]),
  color: color('Color', '#FF0000'),
  disabled: boolean('Disabled', false),
  background: colorText('Background Color', COLORS.CORE_GREY),
};

function Question({ background, ...props }: Values<typeof controls>) {
  const [key, remount] = useRemount();
  return (
    <Stage center background={background} style={{ paddingHorizontal: 30 }}>
      <SGameQuestion key={key} {...props} playAnimation />
      <PlainButton title="Reload" onPress={remount} />
    </Stage>
  );
}

export const Default = { name: 'default', ...story(controls, Question) };
