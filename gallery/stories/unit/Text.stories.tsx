import { UText } from '@/components/text/UText';
import { COLORS } from '@/customization/theme';
import { boolean, color, number, slider, text } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';
import { align, typography } from '../../kit/themeControls';
import { latin } from '../../mocks/sampleText';

export default { title: 'Text' };

const SHORT = 'Lorem ipsum dolor sit amet...';
const LONG = latin(532);

const margin = slider('Horizontal padding', 20, { step: 5 });
const controls = {
  margin,
  align: align(),
  typo: typography('Typo'),
  color: color('Color', COLORS.CORE_BLACK),
  shadow: boolean('Shadow', false),
};

const Sample = ({ margin: marginHorizontal, ...props }: Values<typeof controls> & { children: string }) => (
  <Stage center="vertically" style={{ marginHorizontal }}>
    <UText {...props} />
  </Stage>
);

const Long = (props: Values<typeof controls>) => <Sample {...props}>{LONG}</Sample>;

export const ShortText = {
  name: 'short text',
  ...story(controls, props => <Sample {...props}>{SHORT}</Sample>),
};
export const LongText = { name: 'long text', ...story(controls, Long) };
export const CustomText = {
  name: 'custom text',
  ...story({ ...controls, children: text('Text', SHORT) }, Sample),
};
export const WithNumberOfLines = {
  name: 'long text with number of lines',
  ...story({ ...controls, numberOfLines: number('Number of lines', 2) }, Long),
};
