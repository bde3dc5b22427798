import { StyleSheet, View } from 'react-native';
import { SButton } from '@/components/buttons/SButton';
import { timing } from '@/components/motion/animations';
import { useMotion } from '@/components/motion/useMotion';
import { useAnimatedValue } from '@/hooks/useAnimatedValue';
import { UOrderCard } from '@/scopes/Gameplay/players/orderingCards/list/UOrderCard';
import { style, text } from '../../kit/controls';
import { linear } from '../../kit/harness';
import { story, type Values } from '../../kit/story';

export default { title: 'UOrderCard' };

const controls = {
  parentStyle: style(
    { flex: 1, height: '100%', backgroundColor: 'red', justifyContent: 'center', alignItems: 'center' },
    'Parent style',
  ),
  style: style(),
  text: text('Text', 'Part of a procedure'),
};

function Cards({ parentStyle, ...props }: Values<typeof controls>) {
  const motion = useMotion();
  const pop = useAnimatedValue(0);
  const shake = useAnimatedValue(0);

  function reset() {
    motion.stop();
    pop.setValue(0);
    shake.setValue(0);
  }

  async function start() {
    await motion.run(timing(pop, 1, { duration: 150 }));
    await motion.wait(100);
    await motion.run(timing(shake, 1, linear(600)));
    await motion.wait(10_000);
    reset();
  }

  return (
    <View style={parentStyle}>
      <UOrderCard {...props} progress={pop} isValid />
      <UOrderCard text={props.text} progress={shake} style={styles.second} />
      <SButton content="Reset" onPress={reset} />
      <SButton content="Start" onPress={start} />
    </View>
  );
}

export const Default = { name: 'default', ...story(controls, Cards) };

const styles = StyleSheet.create({ second: { marginTop: 10 } });
