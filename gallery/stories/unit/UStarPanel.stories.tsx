import { useState } from 'react';
import { SButton } from '@/components/buttons/SButton';
import { COLORS } from '@/customization/theme';
import { UStarPanel } from '@/scopes/DailySerie/Day/score/UStarPanel';
import { number, style, text } from '../../kit/controls';
import { useRemount } from '../../kit/harness';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UStarPanel' };

const controls = {
  title: text('Title', 'Stars collected'),
  description: text('Description', 'Win a star for every right answer, for your speed and your bonus.'),
  nbEmptyStars: number('Nb Empty Stars', 30),
  nbFilledStars: number('Nb Filled Stars', 18),
  delay: number('Delay', 0),
  style: style(),
};

function Panel(props: Values<typeof controls>) {
  const [key, remount] = useRemount();
  const [skipAnimation, setSkipAnimation] = useState(false);
  const reset = () => {
    remount();
    setSkipAnimation(false);
  };
  return (
    <Stage key={key} center="horizontally" top={100} background={COLORS.CORE_WHITE} style={{ gap: 20 }}>
      <UStarPanel {...props} skipAnimation={skipAnimation} />
      <SButton content="Reset animation" onPress={reset} />
      <SButton content="Skip animation" onPress={() => setSkipAnimation(true)} />
    </Stage>
  );
}

export const Default = { name: 'default', ...story(controls, Panel) };
