import { useState } from 'react';
import { UButton } from '@/components/buttons/UButton';
import { UText } from '@/components/text/UText';
import { Color } from '@/customization/Color';
import { COLORS } from '@/customization/theme';
import { boolean, color, number, select, style, text, UNROTATED } from '../../kit/controls';
import { useTimedFlag } from '../../kit/harness';
import { Stage } from '../../kit/Stage';
import { story, type Values } from '../../kit/story';
import { icon } from '../../kit/themeControls';

export default { title: 'UButton' };

const controls = {
  type: select('Type', ['full', 'ghost']),
  size: select('Size', ['standard', 'compact', 'small']),
  constraints: select('Constraints', ['fixed', 'fluid', 'wrap']),
  color: color('Color', COLORS.CORE_BLACK),
  secondaryColor: color('SecondaryColor', COLORS.CORE_ERROR),
  iconSize: number('Icon Size', 25),
  disabled: boolean('Disabled', false),
  disabledOpaque: boolean('Disabled Opaque', false),
  style: style(UNROTATED),
  iconPosition: select('Position Icon', ['left', 'right']),
  elements: select('Elements Type', ['text', 'icon', 'text-icon']),
  content: text('Content', 'Button'),
  icon: icon('Icon', 'search'),
};

function Buttons({ elements, ...props }: Values<typeof controls>) {
  const [presses, setPresses] = useState(0);
  const [loading, load] = useTimedFlag(3500);
  return (
    <Stage center>
      <UButton
        {...props}
        label={props.content}
        content={elements === 'icon' ? '' : props.content}
        icon={elements === 'text' ? undefined : props.icon}
        onPress={() => setPresses(count => count + 1)}
      />
      <UText color={props.secondaryColor}>{presses}</UText>
      <UButton
        content="Handle loading"
        constraints="wrap"
        color={new Color('#AC8DFD')}
        loading={loading}
        onPress={load}
        style={{ marginTop: 75 }}
      />
    </Stage>
  );
}

export const Default = { name: 'default', ...story(controls, Buttons) };
