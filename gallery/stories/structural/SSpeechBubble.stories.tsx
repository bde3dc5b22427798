import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SSpeechBubble } from '@/components/text/SSpeechBubble';
import { SDocumentCard } from '@/scopes/Home/Home/components/SDocumentCard';
import { number, select, style, text } from '../../kit/controls';
import { useRemount, useToggle } from '../../kit/harness';
import { PlainButton, PURPLE } from '../../kit/PlainButton';
import { story, type Values } from '../../kit/story';

export default { title: 'SSpeechBubble' };

const controls = {
  parentStyle: style({ minHeight: 300, backgroundColor: 'grey' }, 'Parent style'),
  text: text('Text', 'Hello !'),
  delay: number('Delay', 0),
  style: style(),
  exitAnim: select('exitAnim', ['slideOutLeft', 'slideOutRight']),
};

function Bubble({ parentStyle, ...props }: Values<typeof controls> & { children?: ReactNode }) {
  const [key, remount] = useRemount();
  const [isHidden, toggle] = useToggle();
  return (
    <>
      <View key={key} style={parentStyle}>
        <SSpeechBubble {...props} isHidden={isHidden} />
      </View>
      <PlainButton title="Replay" color={PURPLE} onPress={remount} />
      <PlainButton title="Toggle hide" color={PURPLE} onPress={toggle} />
    </>
  );
}

export const Default = { name: 'default', ...story(controls, Bubble) };

export const WithChildren = {
  name: 'with children',
  ...story(controls, props => (
    <Bubble {...props}>
      <SDocumentCard title="Document Card" notice="Notice" />
    </Bubble>
  )),
};
