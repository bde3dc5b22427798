import { UToolTip } from '@/components/text/UToolTip';
import { color, style, text } from '../../kit/controls';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';

export default { title: 'UToolTip' };

const controls = {
  style: style(),
  lightText: text('Text', 'Expires in 9h13min'),
  light: color('Color', '#d4f4e4'),
  darkText: text('Text2', 'Expires in 9h13min'),
  dark: color('Color2', '#0f492c'),
};

const ToolTips = ({ lightText, light, darkText, dark, ...props }: Values<typeof controls>) => (
  <Stage center="horizontally" top={80} style={{ gap: 40 }}>
    <UToolTip {...props} text={lightText} color={light} />
    <UToolTip {...props} text={darkText} color={dark} />
  </Stage>
);

export const Default = { name: 'default', ...story(controls, ToolTips) };
