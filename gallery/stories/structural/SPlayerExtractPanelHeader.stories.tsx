import { View } from 'react-native';
import { action } from 'storybook/actions';
import { SPlayerExtractPanelHeader } from '@/components/starCounter/SPlayerExtractPanelHeader';
import { boolean, number, style, text } from '../../kit/controls';
import { useToggle } from '../../kit/harness';
import { PlainButton } from '../../kit/PlainButton';
import { story, type Values } from '../../kit/story';
import { PORTRAITS } from '../../mocks/pictures';

export default { title: 'SPlayerExtractPanelHeader' };

const controls = {
  style: style({}, 'style'),
  toNumStars: number('toNumStars', 154),
  fromNumStars: number('fromNumStars', 150),
  pictureUrl: text('pictureUrl', PORTRAITS[1]),
  isCounting: boolean('Is counting', false),
};

function Panel(props: Values<typeof controls>) {
  const [show, toggle] = useToggle(true);
  return (
    <View style={{ height: 300, justifyContent: 'flex-end' }}>
      <SPlayerExtractPanelHeader {...props} show={show} onComplete={action('onComplete')} />
      <PlainButton title="Toggle" onPress={toggle} />
    </View>
  );
}

export const Default = { name: 'default', ...story(controls, Panel) };
