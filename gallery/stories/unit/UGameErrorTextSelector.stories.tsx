import { StyleSheet, View } from 'react-native';
import { UGameErrorTextSelector } from '@/scopes/Gameplay/players/errorText/UGameErrorTextSelector';
import { boolean, color, text } from '../../kit/controls';
import { useToggle } from '../../kit/harness';
import { story, type Values } from '../../kit/story';

export default { title: 'UGameErrorTextSelector' };

const controls = {
  color: color('Color', '#9013FE'),
  content: text('Text content', 'Test'),
  disabled: boolean('Disabled', false),
  hidden: boolean('Hidden', false),
};

function Word(props: Values<typeof controls>) {
  const [selected, toggle] = useToggle();
  return (
    <View style={styles.box}>
      <UGameErrorTextSelector {...props} selected={selected} onPress={toggle} />
    </View>
  );
}

export const Default = { name: 'default', ...story(controls, Word) };

const styles = StyleSheet.create({
  box: {
    width: 400,
    maxWidth: '100%',
    height: 400,
    alignItems: 'flex-start',
    padding: 20,
    backgroundColor: '#EEEEEE',
  },
});
