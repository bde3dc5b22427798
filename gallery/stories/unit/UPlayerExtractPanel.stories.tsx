import { StyleSheet, View } from 'react-native';
import { action } from 'storybook/actions';
import { UPlayerExtractPanel } from '@/components/starCounter/UPlayerExtractPanel';
import { boolean, number, style } from '../../kit/controls';
import { portraitOrNull } from '../../kit/pictureControls';
import { story, type Values } from '../../kit/story';

export default { title: 'UPlayerExtractPanel' };

const controls = {
  pictureUrl: portraitOrNull('Image url'),
  toNumStars: number('To num stars', 10),
  fromNumStars: number('From num stars', 0),
  style: style(),
  isCounting: boolean('Is counting', false),
};

const Pill = (props: Values<typeof controls>) => (
  <View style={styles.ground}>
    <UPlayerExtractPanel {...props} onPress={action('On press')} onComplete={action('onComplete')} />
  </View>
);

export const Default = { name: 'default', ...story(controls, Pill) };

const styles = StyleSheet.create({
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 200,
    padding: 20,
    backgroundColor: 'rgba(100,120,200,0.8)',
  },
});
