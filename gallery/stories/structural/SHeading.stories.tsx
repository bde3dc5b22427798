import { SHeading } from '@/components/text/SHeading';
import { COLORS } from '@/customization/theme';
import { color, select, text } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';
import { align, tint } from '../../kit/themeControls';

export default { title: 'SHeading' };

const controls = {
  background: color('BackgroundColor', COLORS.CORE_BLACK),
  align: align(),
  content: text('Content', 'Store location'),
  type: select('Type', ['compact', 'standard'], 'standard'),
  label: text('Label', 'Label'),
  notice: text('Notice', 'Notice'),
  tinted: tint(),
};

function Heading({ background, tinted, ...props }: Values<typeof controls>) {
  const band = tinted(background);
  return (
    <Stage center="vertically" background={background.hexString()}>
      <SHeading {...props} color={band.getContrastColor()} style={{ backgroundColor: band.hexString() }} />
    </Stage>
  );
}

export const Default = { name: 'with label & notice', ...story(controls, Heading) };
