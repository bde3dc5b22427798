import { MOffline } from '@/components/modals/MOffline';
import { style, text } from '../../kit/controls';
import { useToggle } from '../../kit/harness';
import { PlainButton } from '../../kit/PlainButton';
import { story, type Values } from '../../kit/story';

export default { title: 'MOffline' };

const controls = {
  style: style(),
  title: text('Title', 'You are offline'),
  explanation: text('Explanation', 'We cannot save your progress when you are offline'),
  buttonContent: text('Button content', 'Go back home'),
};

function Offline(props: Values<typeof controls>) {
  const [visible, toggle] = useToggle();
  return (
    <>
      <PlainButton title="Toggle" onPress={toggle} />
      <MOffline {...props} visible={visible} onPress={toggle} />
    </>
  );
}

export const Default = { name: 'default', ...story(controls, Offline) };
