import { useState } from 'react';
import { Color } from '@/customization/Color';
import { SBattleComprehensionCard } from '@/scopes/Battle/Play/comprehension/SBattleComprehensionCard';
import { SBattleComprehensionCardWrapper } from '@/scopes/Battle/Play/comprehension/SBattleComprehensionCardWrapper';
import { CardStage } from '../../kit/CardStage';
import { style } from '../../kit/controls';
import { useRemount } from '../../kit/harness';
import { story, type Values } from '../../kit/story';
import { PORTRAITS } from '../../mocks/pictures';

export default { title: 'SBattleComprehensionCardWrapper' };

const controls = { style: style({ borderWidth: 1 }) };

const IMAGES = [PORTRAITS[3], PORTRAITS[5], PORTRAITS[2], PORTRAITS[1], PORTRAITS[4], null];
const COLOR = new Color('#2F9E9E');

function Stack({ onReset, ...props }: Values<typeof controls> & { onReset: () => void }) {
  const [current, setCurrent] = useState(0);
  const [playing, setPlaying] = useState(-1);
  return (
    <CardStage buttons={{ 'Next Card': () => setPlaying(current), 'Reset card': onReset }}>
      <SBattleComprehensionCardWrapper {...props} indexCard={current}>
        {IMAGES.map((image, index) => (
          <SBattleComprehensionCard
            key={index}
            cardIndex={index + 1}
            cardsNumber={IMAGES.length}
            question="Should a customer try new boots on with the socks worn for hikes?"
            image={image}
            playScore={6}
            chronoScore={5}
            comprehensionScore={6}
            color={COLOR}
            showScore={index === playing}
            onAnimationEnd={() => setCurrent(index + 1)}
          />
        ))}
      </SBattleComprehensionCardWrapper>
    </CardStage>
  );
}

function Cards(props: Values<typeof controls>) {
  const [key, remount] = useRemount();
  return <Stack key={key} {...props} onReset={remount} />;
}

export const Default = { name: 'default', ...story(controls, Cards) };
