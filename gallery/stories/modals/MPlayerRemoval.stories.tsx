import { action } from 'storybook/actions';
import { MPlayerRemoval } from '@/scopes/Ambassador/Player/MPlayerRemoval';
import { text } from '../../kit/controls';
import { useToggle } from '../../kit/harness';
import { PlainButton } from '../../kit/PlainButton';
import { story, type Values } from '../../kit/story';

export default { title: 'MPlayerRemoval' };

const controls = {
  title: text('Title', 'Remove player from your team'),
  content: text(
    'Content',
    'You are about to remove « Maya Delorme » from your team. Please confirm this action.',
  ),
  removeLabel: text('Remove label', 'Remove player'),
  cancelLabel: text('Cancel label', 'Cancel'),
};

function PlayerRemoval(props: Values<typeof controls>) {
  const [isVisible, toggle] = useToggle();
  const cancel = () => {
    action('Cancel')();
    toggle();
  };
  return (
    <>
      <PlainButton title="Toggle" onPress={toggle} />
      <MPlayerRemoval {...props} isVisible={isVisible} onRemove={action('Remove player')} onCancel={cancel} />
    </>
  );
}

export const Default = { name: 'default', ...story(controls, PlayerRemoval) };
