import { View } from 'react-native';
import { UGameTimer } from '@/scopes/Battle/Play/games/UGameTimer';
import { useClock } from '@/scopes/Gameplay/clock/useClock';
import { color, number } from '../../kit/controls';
import { PlainButton } from '../../kit/PlainButton';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UGameTimer' };

const controls = {
  duration: number('Duration', 5000),
  backgroundColor: color('Background Color', '#A0AA99'),
  progressColor: color('Progress Color', '#59AF1E'),
};

function Timer({ duration, ...colors }: Values<typeof controls>) {
  const clock = useClock();
  const launch = () => {
    clock.set(0);
    clock.run(duration);
  };
  return (
    <Stage center>
      <View style={{ width: '80%', padding: 20 }}>
        <UGameTimer {...colors} progress={clock} />
      </View>
      <PlainButton title="Launch" onPress={launch} />
    </Stage>
  );
}

export const Default = { name: 'default', ...story(controls, Timer) };
