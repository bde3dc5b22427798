import { SScore } from '@/scopes/Gameplay/answer/score/SScore';
import { mapped, number, object } from '../../kit/controls';
import { linear, useRemount, useRun } from '../../kit/harness';
import { PlainButton } from '../../kit/PlainButton';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'SScore' };

const controls = {
  labels: object('Labels', ['point', 'points', 'points']),
  scores: mapped(object('Scores', [1, 6, 6]), scores =>
    scores.map(points => ({ points: Math.trunc(points), threshold: 0 })),
  ),
  duration: number('Duration', 1200),
};

function Score({ duration, ...props }: Values<typeof controls>) {
  const { value, runTo, reset } = useRun();
  const [key, remount] = useRemount();
  const reload = () => {
    reset();
    remount();
  };
  return (
    <Stage top={20}>
      <SScore key={key} {...props} starsAnim={value} />
      <PlainButton title="Start" onPress={() => runTo(300, linear(duration))} />
      <PlainButton title="Reload" onPress={reload} />
    </Stage>
  );
}

export const Default = { name: 'default', ...story(controls, Score) };
