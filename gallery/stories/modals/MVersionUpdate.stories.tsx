import { action } from 'storybook/actions';
import { MVersionUpdate } from '@/components/modals/MVersionUpdate';
import { color, style, text } from '../../kit/controls';
import { useToggle } from '../../kit/harness';
import { PlainButton } from '../../kit/PlainButton';
import { story, type Values } from '../../kit/story';

export default { title: 'MVersionUpdate' };

const controls = {
  color: color('Color', '#000000'),
  style: style(),
  title: text('Title', 'New version available'),
  content: text('Content', 'To continue playing, please update your app to the new version'),
  buttonContent: text('Button content', 'Update now'),
  closeContent: text('Close content', 'Close'),
};

function VersionUpdate(props: Values<typeof controls>) {
  const [visible, toggle] = useToggle();
  const update = () => {
    action('Press!')();
    toggle();
  };
  return (
    <>
      <PlainButton title="Toggle" onPress={toggle} />
      <MVersionUpdate {...props} visible={visible} onPress={update} onClose={toggle} />
    </>
  );
}

export const Default = { name: 'default', ...story(controls, VersionUpdate) };
