import { useState } from 'react';
import { View } from 'react-native';
import { SButton } from '@/components/buttons/SButton';
import { SCard } from '@/components/lists/SCard';
import { SText } from '@/components/text/SText';
import { number, style } from '../../kit/controls';
import { useRemount } from '../../kit/harness';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'SCard' };

const controls = { index: number('Index', 1), style: style() };

function Card({ onReload, ...props }: Values<typeof controls> & { onReload: () => void }) {
  const [isSwiping, setIsSwiping] = useState(false);
  const [isDismissed, setIsDismissed] = useState(false);
  return (
    <Stage center>
      <SText align="center">{isSwiping ? 'You are swipping' : 'You are not swipping'}</SText>
      <SText align="center">
        {isDismissed ? `You dismissed the card with index ${props.index}` : 'You should do something'}
      </SText>
      <SCard
        {...props}
        onSwipeStart={() => setIsSwiping(true)}
        onSwipeEnd={() => setIsSwiping(false)}
        onCardDismissed={() => setIsDismissed(true)}
      >
        <View style={{ width: 100, height: 100, backgroundColor: '#f23' }} />
      </SCard>
      <SButton content="Reload" onPress={onReload} style={{ marginTop: 100 }} />
    </Stage>
  );
}

function Reloadable(props: Values<typeof controls>) {
  const [key, remount] = useRemount();
  return <Card key={key} {...props} onReload={remount} />;
}

export const Default = { name: 'default', ...story(controls, Reloadable) };
