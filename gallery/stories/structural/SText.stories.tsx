import { SText } from '@/components/text/SText';
import { Color } from '@/customization/Color';
import { COLORS } from '@/customization/theme';
import { boolean, select, text } from '../../kit/controls';
import { story, type Values } from '../../kit/story';
import { align, typography } from '../../kit/themeControls';

export default { title: 'SText' };

const controls = {
  children: text('Text', 'Lorem ipsum dolor sit amet'),
  type: select('Type', ['small', 'standard'], 'standard'),
  align: align(),
  hex: select('Color', ['#FFFFFF', COLORS.CORE_BLACK], COLORS.CORE_BLACK),
  shadow: boolean('Shadow', false),
  typo: typography('Typo'),
};

const Block = ({ hex, ...props }: Values<typeof controls>) => (
  <SText
    {...props}
    color={new Color(hex)}
    style={{ backgroundColor: hex === '#FFFFFF' ? 'grey' : 'white' }}
  />
);

export const WithNoTitle = { name: 'With no title', ...story(controls, Block) };
export const WithStrongText = {
  name: 'With strong text',
  ...story({ ...controls, strong: boolean('Strong', true) }, Block),
};
export const WithTitle = {
  name: 'With title',
  ...story({ ...controls, title: text('Title', 'Title') }, Block),
};
export const WithNotice = {
  name: 'With notice',
  ...story({ ...controls, notice: text('Notice', 'Notice') }, Block),
};
