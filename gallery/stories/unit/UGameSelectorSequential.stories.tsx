import { COLORS } from '@/customization/theme';
import { useClock } from '@/scopes/Gameplay/clock/useClock';
import { UGameSelectorSequential } from '@/scopes/Gameplay/players/smcq/UGameSelectorSequential';
import { boolean, color, number, style, text, UNROTATED } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UGameSelectorSequential' };

const controls = {
  duration: number('Duration', 1500),
  content: text('Content', 'Hello this is an answer'),
  progressbarColor: color('Status color', COLORS.CORE_SUCCESS),
  style: style(UNROTATED),
  disabled: boolean('Disabled', false),
};

function Selector({ duration, ...props }: Values<typeof controls>) {
  const clock = useClock();
  const restart = () => {
    clock.set(0);
    clock.run(duration);
  };
  return (
    <Stage center="vertically">
      <UGameSelectorSequential {...props} progress={clock} onPress={restart} />
    </Stage>
  );
}

export const Default = { name: 'default', ...story(controls, Selector) };
