import { SButton } from '@/components/buttons/SButton';
import { SSpacer } from '@/components/layout/SSpacer';
import { Color } from '@/customization/Color';
import { SCardExpert } from '@/scopes/Home/Home/components/SCardExpert';
import { color, number, style, text, UNROTATED } from '../../kit/controls';
import { useRemount } from '../../kit/harness';
import { story, type Values } from '../../kit/story';
import { french, latin } from '../../mocks/sampleText';

export default { title: 'SCardExpert' };

const controls = {
  title: text('Title', 'Become an expert'),
  explanation: text(
    'Explanation',
    'Collect all the stars to earn the expert title. Replay your games in the library to win the others.',
  ),
  currentNbStars: number('Current Nb Stars', 124),
  maxNbStars: number('Max Nb Stars', 150),
  remainingStarsSentence: text('Remaining Stars Sentence', 'left until you unlock the expert title'),
  backgroundColor: color('Background Color', '#ff5e35'),
  style: style(UNROTATED),
};

function Expert(props: Values<typeof controls>) {
  const [key, remount] = useRemount();
  return (
    <>
      <SCardExpert key={key} {...props} />
      <SSpacer size={100} />
      <SButton content="Reset component" onPress={remount} />
    </>
  );
}

const hardControls = {
  remainingStarsSentence: text('Remaining Stars Sentence', french(200)),
  style: style(UNROTATED),
};

export const Default = { name: 'default', ...story(controls, Expert) };
export const Hard = {
  name: 'hard',
  ...story(hardControls, props => (
    <SCardExpert
      {...props}
      title={latin(230)}
      explanation={latin(230)}
      currentNbStars={10_000}
      maxNbStars={3_098_948}
      backgroundColor={new Color('#E9E6E8')}
    />
  )),
};
