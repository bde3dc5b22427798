import { View } from 'react-native';
import { UButton } from '@/components/buttons/UButton';
import { UPageControl } from '@/components/lists/UPageControl';
import { useAnimatedValue } from '@/hooks/useAnimatedValue';
import { useWindowWidth } from '@/hooks/useWindowWidth';
import { color, number, select } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UPageControl' };

const controls = {
  numberOfPages: number('Number of pages', 5),
  color: color('Color', '#000000'),
  format: select('Format Control', ['standard', 'tall']),
};

function Dots(props: Values<typeof controls>) {
  const width = useWindowWidth();
  const scroll = useAnimatedValue(0);
  const move = (distance: number) => scroll.stopAnimation(current => scroll.setValue(current + distance));
  return (
    <Stage center style={{ flex: 0.5, gap: 10 }}>
      <UButton content="Move right" onPress={() => move(width)} />
      <UButton content="Move left" onPress={() => move(-width)} />
      <View style={{ alignSelf: 'stretch', borderWidth: 1 }}>
        <UPageControl {...props} currentPage={scroll} />
      </View>
    </Stage>
  );
}

export const Basic = { name: 'Basic', ...story(controls, Dots) };
