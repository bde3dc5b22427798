import { useState } from 'react';
import { SModal } from '@/components/modals/SModal';
import { SHeading } from '@/components/text/SHeading';
import { boolean } from '../../kit/controls';
import { PlainButton, PURPLE } from '../../kit/PlainButton';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'SModal' };

const controls = { dismissOnPressOut: boolean('Dismiss on press out', true) };

function Modal(props: Values<typeof controls>) {
  const [visible, setVisible] = useState(true);
  return (
    <Stage center="vertically">
      <PlainButton title="Open Modal" color={PURPLE} onPress={() => setVisible(true)} />
      <SModal {...props} visible={visible} onDismiss={() => setVisible(false)}>
        <SHeading content="This is a Modal" />
      </SModal>
    </Stage>
  );
}

export const Basic = { name: 'Basic', ...story(controls, Modal) };
