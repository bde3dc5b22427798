import { MLoader } from '@/components/modals/MLoader';
import { color, number, text } from '../../kit/controls';
import { useTimedFlag } from '../../kit/harness';
import { PlainButton } from '../../kit/PlainButton';
import { story, type Values } from '../../kit/story';

export default { title: 'MLoader' };

const controls = {
  svgColor: color('Svg Color', '#F5A623'),
  textColor: color('Text Color', '#F5A623'),
  content: text('Content Color', 'Content...'),
  seconds: number('Duration', 5),
};

function Loader({ svgColor, seconds, ...props }: Values<typeof controls>) {
  const [visible, show] = useTimedFlag(seconds * 1000);
  return (
    <>
      <PlainButton title="Modal" onPress={show} />
      <MLoader
        {...props}
        visible={visible}
        svg="translate-loader"
        svgColors={[svgColor.tint(200), svgColor.tint(500)]}
      />
    </>
  );
}

export const Default = { name: 'default', ...story(controls, Loader) };
